import { asApiError } from '#/core/errors/asApiError';
import type { FailedAction } from '#/core/errors/errorMessages';
import { isRefusal } from '#/core/errors/isRefusal';
import { t } from '#/core/i18n/I18n';
import type { Action, AppAction } from '#/core/state/actions';
import { handleExchangeApplePayTokenForPaymentTokenError } from '#/features/inStore/preApprovals/handleExchangeApplePayTokenForPaymentTokenError';
import {
  EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE,
  GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE,
} from '#/features/paying/applePay/actions';
import {
  CLOSE_FAILURE_MODAL,
  COMPLETE_CARD_ADD_FAILURE,
  THREEDS_FINALISE_REQUEST_FAILURE,
  THREEDS_INIT_REQUEST,
  THREEDS_INIT_REQUEST_FAILURE,
  TOKENIZE_CARD_FAILURE,
} from '#/features/paying/cards/actions';
import { getCardError, getCheckError } from '#/features/paying/cards/cardErrors';
import { CLOSE_AGREEMENT_ERROR_MODAL } from '#/features/paying/recurringPayments/actions';
import * as types from '../actions';
import { isErrorAction } from '../isErrorAction';
import type { OrderSliceState } from '../types';
import { type Changes, errorOf, NO_ERROR } from './changes';

const MODAL_CLOSED = { showFailureModal: false, errorMessage: undefined };

const failedWith = (errorMessage: string) => ({ showFailureModal: true, errorMessage });

const walletFailure = (action: FailedAction) => {
  const data = asApiError(action.error).json?.data as { card_type?: string } | undefined;
  const cardType = data?.card_type;
  if (!cardType && !isRefusal(action.error)) return errorOf(action);
  return { errorMessage: handleExchangeApplePayTokenForPaymentTokenError(cardType).message };
};

const flowFailure = (action: Action<typeof types.ORDER_PAYMENT_FLOW_FAILURE>): Changes => {
  const inner = isErrorAction(action.error) ? action.error : undefined;
  const ended = { showFailureModal: !action.hideError };
  if (inner?.type === EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE)
    return { ...ended, ...walletFailure(inner) };
  if (action.hideError) return ended;
  return {
    ...ended,
    ...errorOf(inner?.type === types.ORDER_CHANGE_PREFERRED_CARD_FAILURE ? inner : action),
    ...(inner?.type === TOKENIZE_CARD_FAILURE && {
      errorMessage: t('orders.problemWithPaymentDetails'),
    }),
  };
};

const withUnderWay = (underWay: string[]) => ({ underWay, isPosting: underWay.length > 0 });

/** Payments, autopay, and changes of method and date. */
export const reducePayments = ({ underWay }: OrderSliceState, action: AppAction): Changes => {
  switch (action.type) {
    case types.ORDER_FLOW_STARTED:
      return withUnderWay([...underWay, String(action.orderId)]);
    case types.ORDER_FLOW_ENDED:
      return withUnderWay(underWay.filter(id => id !== String(action.orderId)));

    case types.ORDER_CARD_PAYMENT_FLOW_REQUESTED:
    case types.ORDER_BANK_ACCOUNT_PAYMENT_FLOW_REQUESTED:
    case types.CONSUMER_LENDING_SINGLE_PAYMENT_REQUEST:
    case types.CONSUMER_LENDING_FULL_PAYMENT_REQUEST:
    case types.CONSUMER_LENDING_ENABLE_AUTOPAY_REQUEST:
    case types.ORDER_CHANGE_PREFERRED_CARD_REQUEST:
    case types.ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_REQUEST:
      return NO_ERROR;

    case types.ORDER_PAYMENT_FLOW_SUCCESS: {
      // Paying a whole plan off names no instalment.
      const paid = action.paymentSchedule;
      return {
        paidOriginalAmount: paid && 'originalAmount' in paid ? paid.originalAmount : undefined,
      };
    }

    case types.ORDER_PAYMENT_FLOW_FAILURE:
      return flowFailure(action);
    case types.ORDER_CHANGE_PREFERRED_CARD_FAILURE:
    case types.ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_FAILURE:
      return { isFetching: false, showFailureModal: true, ...errorOf(action) };
    case types.CONSUMER_LENDING_ENABLE_AUTOPAY_FAILURE:
      return failedWith(t('defaultError.defaultErrorMessage'));
    case types.ORDER_CHANGE_PREFERRED_CARD_TOKENIZATION_FAILURE:
      return failedWith(t('orders.problemWithPaymentDetails'));
    case types.ORDER_PAY_NOW_USER_CANCEL_3DS:
    case types.ORDER_CHANGE_PREFERRED_CARD_USER_CANCEL_3DS:
      return failedWith(t('cards.threeDS.authenticationCancelled'));
    case THREEDS_INIT_REQUEST_FAILURE:
      return failedWith(t('cards.threeDS.initFailed'));
    case THREEDS_FINALISE_REQUEST_FAILURE:
      return failedWith(getCheckError(action.error));
    case COMPLETE_CARD_ADD_FAILURE:
      return failedWith(getCardError(action).message);

    case GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE:
      return { applePayCardAccepted: false };
    case EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE:
      return walletFailure(action);
    case types.SET_APPLE_PAY_CARD_ACCEPTED:
      return { applePayCardAccepted: action.accepted };

    case THREEDS_INIT_REQUEST:
    case types.CLEAR_ORDER_ERROR_STATE:
    case CLOSE_FAILURE_MODAL:
    // A new card that is refused there fails here too.
    case CLOSE_AGREEMENT_ERROR_MODAL:
      return MODAL_CLOSED;
    case types.CLOSE_ORDER_ERROR_MODAL:
    case types.CLOSE_REDEMPTION_MODAL:
      return { showFailureModal: false, errorMessage: null, errorKey: null };
    default:
      return undefined;
  }
};
