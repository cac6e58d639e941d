import { watchLeaving } from '#/core/navigation/presence';
import { select, take, until } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { getIdleTime } from '#/features/comingIn/auth/session/idleTime';
import { INACTIVITY_LIMIT } from '#/features/comingIn/auth/session/timeLimits';
import { POST_AUTH_FINISHED } from '#/features/comingIn/launch/actions';
import { STORE_STACK_DID_MOUNT } from '#/features/shopping/stores/actions';
import { getStoreStackDidMount } from '#/features/shopping/stores/selectors';
import { getRule, isAvailableForDeeplink } from './deepLinkRules';
import { deepLinkLookup } from './readDeepLink';
import { getIsConsumerIn, getIsConsumerOutside } from './selectors';

/** What wakes a sleeping phone comes before its session has ended, or been renewed. */
const isSessionSure = (state: RootState) =>
  getIdleTime() < INACTIVITY_LIMIT || !getIsConsumerIn(state);

function* untilConsumerIsIn(): Saga {
  yield* until(isSessionSure);
  if (!(yield* select(getIsConsumerIn))) yield* take(POST_AUTH_FINISHED);
}

export function* untilShopStands(): Saga {
  if (yield* select(getStoreStackDidMount)) return;
  yield* take(STORE_STACK_DID_MOUNT);
}

/**
 * A link or message waits for the end of a login's prompts, then for whatever else it needs. One that came during
 * a session or its sign-out outlasts that sign-out for the same consumer alone: false says that another has come in.
 */
export function* waitForItsConsumer(untilReady?: () => Saga): Saga<boolean> {
  const addressee = (yield* select(getIsConsumerOutside)) ? null : yield* select(getConsumerId);
  yield* untilConsumerIsIn();
  if (untilReady) {
    yield* untilReady();
    yield* untilConsumerIsIn();
  }
  return !addressee || addressee === (yield* select(getConsumerId));
}

/** Waits until it is known whether the link's screen is on. False says that the consumer has gone on meanwhile. */
export function* waitForItsScreen(url: string): Saga<boolean> {
  const route = deepLinkLookup(url);
  const findOut = route && getRule(route.name).findOut;
  if (!findOut || isAvailableForDeeplink(route)) return true;
  const hasLeft = watchLeaving();
  yield* findOut();
  return !hasLeft();
}
