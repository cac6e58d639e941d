import type { AppAction } from '#/core/state/actions';
import { analyticsActions } from './actions';

interface AnalyticsState {
  /** The analytics profile of the signed-in consumer stands. */
  profileAnalyticsSuccess: boolean;
}

const initialState: AnalyticsState = { profileAnalyticsSuccess: false };

export const analytics = (
  state: AnalyticsState | undefined = initialState,
  action: AppAction,
): AnalyticsState =>
  action.type === analyticsActions.PROFILE_ANALYTICS_SUCCESS
    ? { ...state, profileAnalyticsSuccess: true }
    : state;
