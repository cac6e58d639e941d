import { delay, race, select, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { analyticsActions } from './actions';
import { getProfileAnalyticsSuccess } from './selectors';

/** A set-up that has failed already says nothing more. */
const TIMEOUT = 5000;

/** For what should be counted under the consumer's name, but must happen in any case. */
export function* untilProfileStands(): Saga {
  if (yield* select(getProfileAnalyticsSuccess)) return;
  yield* race({
    told: takeAnybodys([
      analyticsActions.PROFILE_ANALYTICS_SUCCESS,
      analyticsActions.PROFILE_ANALYTICS_FAILURE,
    ]),
    late: delay(TIMEOUT),
  });
}
