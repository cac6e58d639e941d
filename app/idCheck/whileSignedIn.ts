import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '../auth/actions';
import { getConsumerId } from '../consumer/selectors';
import { race, select, take } from '../state/effects';
import type { Saga } from '../state/types';

/** A sign-out fails the calls under way. What they would open then is not for the next person on the phone. */
export const whileSignedIn = <Trigger>(worker: (trigger: Trigger) => Saga) =>
  function* work(trigger: Trigger): Saga {
    if (!(yield* select(getConsumerId))) return;
    yield* race({ signOut: take([SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE]), done: worker(trigger) });
  };
