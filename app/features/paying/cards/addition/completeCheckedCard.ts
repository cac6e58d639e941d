import { action, type Failure } from '#/core/state/actions';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { TOKENIZE_CARD_FAILURE, TOKENIZE_CARD_SUCCESS } from '../actions';
import type { CardParams, CardRecord } from '../types';
import { completeCardAdd } from './completeCardAdd';

/** Adds a card that has passed 3-D Secure. Gives nothing where it wasn't added. */
export function* completeCheckedCard(
  traceId: string,
  params: CardParams,
): Saga<CardRecord | undefined> {
  try {
    const card = yield* completeCardAdd(traceId, params, params.preferred);
    if (!card) return undefined;
    yield* put(action(TOKENIZE_CARD_SUCCESS, { data: { ...card, traceId } }));
    return card;
  } catch (exception) {
    yield* put(action(TOKENIZE_CARD_FAILURE, { failure: exception as Failure }));
    return undefined;
  }
}
