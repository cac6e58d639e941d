/*
 * Reads the profile analytics success value from the analytics slice.
 */
import type { RootState } from '../state/types';

export const getProfileAnalyticsSuccess = (state: RootState) =>
  state.analytics.profileAnalyticsSuccess;
