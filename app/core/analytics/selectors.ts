import type { RootState } from '#/core/state/types';

export const getProfileAnalyticsSuccess = (state: RootState) =>
  state.analytics.profileAnalyticsSuccess;
