import { delay, select, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { getIdleTime, INACTIVITY_LIMIT } from '#/features/comingIn/auth/session/timeLimits';
import { POST_AUTH_FINISHED } from '#/features/comingIn/launch/actions';
import { STORE_STACK_DID_MOUNT } from '#/features/shopping/stores/actions';
import { getStoreStackDidMount } from '#/features/shopping/stores/selectors';
import { getIsConsumerIn, getIsConsumerOutside } from './selectors';

/** What wakes a sleeping phone comes before the tick that ends its session. */
const TWO_TICKS = 2000;

function* untilConsumerIsIn(): Saga {
  if (getIdleTime() >= INACTIVITY_LIMIT && (yield* select(getIsConsumerIn)))
    yield* delay(TWO_TICKS);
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
