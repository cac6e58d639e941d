import { ask } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  FETCH_CONSUMER_FAILURE,
  FETCH_CONSUMER_SUCCESS,
  fetchConsumer,
} from '#/features/account/consumer/actions';
import type { ConsumerRecord } from '#/features/account/consumer/types';

/** Where the answer to a new preferred method was lost. Gives something where the consumer now pays by this kind. */
export function* findPreferredKind(
  kind: ConsumerRecord['preferredPaymentMethod'],
): Saga<object | undefined> {
  const outcome = yield* ask(fetchConsumer(), [FETCH_CONSUMER_SUCCESS, FETCH_CONSUMER_FAILURE]);
  const isPreferred =
    outcome.type === FETCH_CONSUMER_SUCCESS && outcome.data.preferredPaymentMethod === kind;
  return isPreferred ? {} : undefined;
}
