import { race, select, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '#/features/comingIn/auth/actions';

/** A sign-out fails the calls under way. What they would open then is not for the next person on the phone. */
export const whileSignedIn = <Trigger>(worker: (trigger: Trigger) => Saga) =>
  function* work(trigger: Trigger): Saga {
    if (!(yield* select(getConsumerId))) return;
    yield* race({
      signOut: takeAnybodys([SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE]),
      done: worker(trigger),
    });
  };
