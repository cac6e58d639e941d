import { POST_AUTH_FINISHED } from '../launch/actions';
import { select, take } from '../state/effects';
import type { Saga } from '../state/types';
import { getIsConsumerIn } from './selectors';

/** What comes from outside waits for the end of a login's prompts; during a sign-out, for those of the next login. */
export function* untilConsumerIsIn(): Saga {
  if (!(yield* select(getIsConsumerIn))) yield* take(POST_AUTH_FINISHED);
}
