import { asApiError } from '#/core/errors/asApiError';
import type { FailedAction } from '#/core/errors/errorHelpers';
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
import { getCardError } from '#/features/paying/cards/cardErrors';
import * as types from '../actions';
import { isErrorAction } from '../isErrorAction';
import { type Changes, errorOf, NO_ERROR } from './changes';

const ENDED = { isPosting: false };
const MODAL_CLOSED = { showFailureModal: false, errorMessage: undefined };

const failedWith = (errorMessage: string) => ({ ...ENDED, showFailureModal: true, errorMessage });

const walletRefusal = ({ error }: FailedAction) => {
  const data = asApiError(error).json?.data as { card_type?: string } | undefined;
  return handleExchangeApplePayTokenForPaymentTokenError(data?.card_type).message;
};

const flowFailure = (action: Action<typeof types.ORDER_PAYMENT_FLOW_FAILURE>): Changes => {
  const inner = isErrorAction(action.error) ? action.error : undefined;
  const ended = { ...ENDED, showFailureModal: !action.hideError };
  if (inner?.type === EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE)
    return { ...ended, errorMessage: walletRefusal(inner) };
  if (action.hideError) return ended;
  return {
    ...ended,
    ...errorOf(inner?.type === types.ORDER_CHANGE_PREFERRED_CARD_FAILURE ? inner : action),
    ...(inner?.type === TOKENIZE_CARD_FAILURE && {
      errorMessage: t('orders.problemWithPaymentDetails'),
    }),
  };
};

/** Payments, autopay, and changes of method and date. */
export const reducePayments = (action: AppAction): Changes => {
  switch (action.type) {
    case types.ORDER_CARD_PAYMENT_FLOW_REQUESTED:
    case types.ORDER_BANK_ACCOUNT_PAYMENT_FLOW_REQUESTED:
    case types.CONSUMER_LENDING_SINGLE_PAYMENT_REQUEST:
    case types.CONSUMER_LENDING_FULL_PAYMENT_REQUEST:
    case types.CONSUMER_LENDING_ENABLE_AUTOPAY_REQUEST:
    case types.ORDER_CHANGE_PREFERRED_CARD_REQUEST:
    case types.ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_REQUEST:
      return { isPosting: true, ...NO_ERROR };
    case types.PAYMENT_RESCHEDULE_DATE_REQUEST:
      return { isPosting: true };

    case types.ORDER_PAYMENT_FLOW_SUCCESS: {
      // Paying a whole plan off names no instalment.
      const paid = action.paymentSchedule;
      return {
        ...ENDED,
        paidOriginalAmount: paid && 'originalAmount' in paid ? paid.originalAmount : undefined,
      };
    }
    case types.CONSUMER_LENDING_ENABLE_AUTOPAY_SUCCESS:
    case types.ORDER_CHANGE_PREFERRED_CARD_SUCCESS:
    case types.ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_SUCCESS:
    case types.ORDER_CARD_VALIDATION_FAILURE:
    case types.PAYMENT_RESCHEDULE_DATE_REQUEST_SUCCESS:
    case types.PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE:
      return ENDED;

    case types.ORDER_PAYMENT_FLOW_FAILURE:
      return flowFailure(action);
    case types.ORDER_CHANGE_PREFERRED_CARD_FAILURE:
    case types.ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_FAILURE:
      return { ...ENDED, isFetching: false, showFailureModal: true, ...errorOf(action) };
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
      return failedWith(t('cards.threeDS.authenticationFailed'));
    case COMPLETE_CARD_ADD_FAILURE:
      return failedWith(getCardError(action).message);

    case GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE:
      return { ...ENDED, applePayCardAccepted: false };
    case EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE:
      return { errorMessage: walletRefusal(action) };
    case types.SET_APPLE_PAY_CARD_ACCEPTED:
      return { applePayCardAccepted: action.accepted };

    case THREEDS_INIT_REQUEST:
    case types.CLEAR_ORDER_ERROR_STATE:
      return MODAL_CLOSED;
    case CLOSE_FAILURE_MODAL:
      return { ...ENDED, ...MODAL_CLOSED };
    case types.CLOSE_ORDER_ERROR_MODAL:
    case types.CLOSE_REDEMPTION_MODAL:
      return { showFailureModal: false, errorMessage: null, errorKey: null };
    default:
      return undefined;
  }
};
