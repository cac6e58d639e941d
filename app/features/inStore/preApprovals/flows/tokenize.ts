import { NavigationService } from '#/core/navigation/NavigationService';
import { ask, put, select, take } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import { outOfTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import {
  GET_APPLE_PAY_TOKEN_FAILURE,
  GET_APPLE_PAY_TOKEN_REQUEST,
  GET_APPLE_PAY_TOKEN_SUCCESS,
} from '#/features/paying/applePay/actions';
import * as cards from '#/features/paying/cards/actions';
import { getPreferredCard } from '#/features/paying/cards/selectors';
import type { CardRecord, TokenizeParams } from '#/features/paying/cards/types';
import { CLEAR_ORDER_ERROR_STATE } from '#/features/paying/orders/state/paymentActions';
import { recordError } from '#/platform/measuring/crashLog';
import { clearPreApprovalError, CREATE_PRE_APPROVAL_FLOW_CANCELLED } from '../actions';
import { VAULT_FAULT } from '../handleTokenizeCardError';
import type { InStorePaymentMethod, PreApprovalSummaryAnswer } from '../types';
import { tellOfError } from './tellOfError';

const failure = (message: string, key: string) => Object.assign(new Error(message), { key });

function* getApplePayToken(paymentId: string): Saga<TokenizeParams | null> {
  const outcome = yield* ask({ type: GET_APPLE_PAY_TOKEN_REQUEST, paymentId }, [
    GET_APPLE_PAY_TOKEN_SUCCESS,
    GET_APPLE_PAY_TOKEN_FAILURE,
  ]);
  if (outcome.type === GET_APPLE_PAY_TOKEN_SUCCESS) return outcome;
  yield* put({ type: CLEAR_ORDER_ERROR_STATE });
  if (!outcome.userCancelled)
    throw failure("Couldn't get apple payment token", 'apple_pay_token_failure');
  yield* put({ type: CREATE_PRE_APPROVAL_FLOW_CANCELLED });
  return null;
}

function* fetchPreferredCard(): Saga<CardRecord | null> {
  const outcome = yield* ask(cards.getPreferredCard(), [
    cards.GET_PREFERRED_CARD_SUCCESS,
    cards.GET_PREFERRED_CARD_FAILURE,
  ]);
  return outcome.type === cards.GET_PREFERRED_CARD_SUCCESS ? outcome.data : null;
}

function* askForCode(card: CardRecord): Saga<TokenizeParams | null> {
  NavigationService.navigate('lumoraCardCVV');
  const entry = yield* take([cards.CVV_SUBMITTED, cards.CVV_CANCELLED]);
  return entry.type === cards.CVV_SUBMITTED
    ? { token: card.token, cardSecurityCode: entry.value }
    : null;
}

function* getCreditCardToken(hasLeft: () => boolean): Saga<TokenizeParams | null> {
  const card = (yield* select(getPreferredCard)) ?? (yield* fetchPreferredCard());
  if (!card) {
    recordError(failure("Couldn't find preferred card", 'no_preferred_card'));
    return null;
  }
  if (!card.cvvRequired) return { token: card.token };
  if (hasLeft()) return null;
  const token = yield* outOfTurn(askForCode(card));
  // Another card may have become the preferred one meanwhile.
  const isOutdated = (yield* select(getPreferredCard))?.token !== card.token;
  return token && isOutdated ? yield* getCreditCardToken(hasLeft) : token;
}

/** Hands the method to the vault that the summary names. Gives whether it was taken. */
export function* tokenize(
  { id, cardSetup }: PreApprovalSummaryAnswer,
  method: InStorePaymentMethod,
  hasLeft: () => boolean,
): Saga<boolean> {
  // Without an address the tokenisation would start to add a card.
  if (!cardSetup?.url) throw new Error('The summary names no vault');
  const token = yield* method === 'APPLE_PAY'
    ? getApplePayToken(id)
    : guard(getCreditCardToken)(hasLeft);
  if (!token) return false;
  const question = cards.tokenizeCard(token, false, cardSetup.url, cardSetup.traceId);
  const outcome = yield* ask(question, [cards.TOKENIZE_CARD_SUCCESS, cards.TOKENIZE_CARD_FAILURE]);
  if (outcome.type === cards.TOKENIZE_CARD_SUCCESS) return true;
  yield* tellOfError({ ctaClearsError: true });
  // The notice says "please try again", and an error would turn the pay button off.
  if (outcome.resultCode === VAULT_FAULT) yield* put(clearPreApprovalError());
  return false;
}
