import { getIsOnboardingDisabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SHOP_PROXY_AUTHORIZED_REQUEST, SHOP_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { call, put, race, select, takeAnybodys, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '#/features/comingIn/auth/actions';
import { getIsGuestModeActive } from '#/features/comingIn/auth/selectors';
import { captureException } from '#/platform/measuring/crashReporting';
import { GET_FEED_FAILURE, GET_FEED_REQUEST, GET_FEED_SUCCESS, RESET_FEED } from './actions';
import { FeedDefaultPageSize } from './constants';
import { getFeedCurrentPage, getIsFeedFullyPaginated } from './selectors';

function* leaveGuestShop(): Saga {
  const isOnboardingDisabled = yield* select(getIsOnboardingDisabled);
  NavigationService.navigate(
    'Main',
    isOnboardingDisabled
      ? { screen: 'launch', params: { screen: 'launchRoot' } }
      : { screen: 'onboarding' },
  );
}

function* doFetchPaginateFeed(): Saga {
  const isGuestModeActive = yield* select(getIsGuestModeActive);
  const feedCurrentPage = yield* select(getFeedCurrentPage);
  const offset = feedCurrentPage * FeedDefaultPageSize;
  try {
    const { data } = yield* call(apiEndpoints.doFetchFeed, {
      offset: null,
      pageSize: null,
      type: isGuestModeActive ? SHOP_PROXY_REQUEST : SHOP_PROXY_AUTHORIZED_REQUEST,
    });
    yield* put({ type: GET_FEED_SUCCESS, data: data.feed });
  } catch (error) {
    const report = (name: string) =>
      captureException(new Error(name, { cause: error }), {
        extra: { error, isGuestModeActive, offset, feedCurrentPage },
      });
    report('Fetch Feed Saga Error');
    yield* put({ type: GET_FEED_FAILURE });
    if (isGuestModeActive && feedCurrentPage === 0) {
      yield* call(leaveGuestShop);
      report('Failed to load guest feed. Redirecting user to onboarding screen');
    }
  }
}

/** The screen may have been quicker than the preload: a second answer would show every section twice. */
function* confirmHeldFeed(): Saga {
  yield* put({ type: GET_FEED_SUCCESS, data: [] });
}

/** An answer that comes after a log-in or a sign-out is somebody else's feed. */
function* fetchForThisVisitor(): Saga {
  const isComplete = yield* select(getIsFeedFullyPaginated);
  yield* race({
    done: call(isComplete ? confirmHeldFeed : doFetchPaginateFeed),
    over: takeAnybodys([RESET_FEED, SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE]),
  });
}

export function* feedRoot(): Saga {
  // The shop's screen and the load after a log-in may both ask.
  yield* takeLeading(GET_FEED_REQUEST, fetchForThisVisitor);
}
