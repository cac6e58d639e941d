import type { RootState } from '../shell/types';

export const getProfileAnalyticsSuccess = (state: RootState) =>
  state.analytics.profileAnalyticsSuccess;
