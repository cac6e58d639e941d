import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { ThreeDSCompletion } from '#/features/paying/cards/types';
import type { PaymentConfirmation, PaymentInitResult } from '../answers';
import type {
  BankPaymentFields,
  CardPaymentFields,
  OrderCardParams,
  OrderPaymentType,
  PaymentScheduleValue,
  PaymentTarget,
} from '../paymentTypes';
import type { OrderId } from '../types';

/** Between these, something is being changed on an order. */
export const ORDER_FLOW_STARTED = 'ORDER_FLOW_STARTED';
export const ORDER_FLOW_ENDED = 'ORDER_FLOW_ENDED';

export const ORDER_CARD_PAYMENT_FLOW_REQUESTED = 'ORDER_CARD_PAYMENT_FLOW_REQUESTED';
export const ORDER_BANK_ACCOUNT_PAYMENT_FLOW_REQUESTED =
  'ORDER_BANK_ACCOUNT_PAYMENT_FLOW_REQUESTED';
export const ORDER_PAYMENT_FLOW_SUCCESS = 'ORDER_PAYMENT_FLOW_SUCCESS';
export const ORDER_PAYMENT_FLOW_FAILURE = 'ORDER_PAYMENT_FLOW_FAILURE';

export const FINALIZE_ORDER_CARD_PAYMENT_SUCCESS = 'FINALIZE_ORDER_CARD_PAYMENT_SUCCESS';
export const FINALIZE_ORDER_CARD_PAYMENT_FAILURE = 'FINALIZE_ORDER_CARD_PAYMENT_FAILURE';
export const CONFIRM_PARTIAL_CARD_PAYMENT_SUCCESS = 'CONFIRM_PARTIAL_CARD_PAYMENT_SUCCESS';
export const CONFIRM_PARTIAL_CARD_PAYMENT_FAILURE = 'CONFIRM_PARTIAL_CARD_PAYMENT_FAILURE';
export const ORDER_CARD_VALIDATION_FAILURE = 'ORDER_CARD_VALIDATION_FAILURE';

export const ORDER_PAY_NOW_USER_COMPLETE_3DS = 'ORDER_PAY_NOW_USER_COMPLETE_3DS';
export const ORDER_PAY_NOW_USER_CANCEL_3DS = 'ORDER_PAY_NOW_USER_CANCEL_3DS';

export const SET_APPLE_PAY_CARD_ACCEPTED = 'SET_APPLE_PAY_CARD_ACCEPTED';
export const CLEAR_ORDER_ERROR_STATE = 'CLEAR_ORDER_ERROR_STATE';
export const CLOSE_REDEMPTION_MODAL = 'CLOSE_REDEMPTION_MODAL';
/** Closes the cards' failure modals too. */
export const CLOSE_ORDER_ERROR_MODAL = 'CLOSE_ORDER_ERROR_MODAL';

declare module '#/core/state/actions' {
  interface ActionFields {
    [ORDER_FLOW_STARTED]: { orderId: OrderId };
    [ORDER_FLOW_ENDED]: { orderId: OrderId };
    [ORDER_CARD_PAYMENT_FLOW_REQUESTED]: CardPaymentFields;
    [ORDER_BANK_ACCOUNT_PAYMENT_FLOW_REQUESTED]: BankPaymentFields;
    [ORDER_PAYMENT_FLOW_SUCCESS]: Success<PaymentConfirmation> & {
      paymentSchedule?: PaymentScheduleValue;
    };
    [ORDER_PAYMENT_FLOW_FAILURE]: Failure & { hideError?: boolean };
    [FINALIZE_ORDER_CARD_PAYMENT_SUCCESS]: Success<PaymentConfirmation>;
    [FINALIZE_ORDER_CARD_PAYMENT_FAILURE]: Failure;
    [CONFIRM_PARTIAL_CARD_PAYMENT_SUCCESS]: Success<PaymentConfirmation>;
    [CONFIRM_PARTIAL_CARD_PAYMENT_FAILURE]: Failure;
    [ORDER_CARD_VALIDATION_FAILURE]: NoFields;
    [ORDER_PAY_NOW_USER_COMPLETE_3DS]: ThreeDSCompletion<
      CardPaymentFields & { initResult: PaymentInitResult }
    >;
    [ORDER_PAY_NOW_USER_CANCEL_3DS]: NoFields;
    [SET_APPLE_PAY_CARD_ACCEPTED]: { accepted: boolean };
    [CLEAR_ORDER_ERROR_STATE]: NoFields;
    [CLOSE_REDEMPTION_MODAL]: NoFields;
    [CLOSE_ORDER_ERROR_MODAL]: NoFields;
  }
}

export type OrderPaymentFlowAction = ReturnType<typeof doOrderCardPaymentFlow>;

const toTarget = (paymentType: OrderPaymentType, paymentSchedule: PaymentScheduleValue) =>
  ({ paymentType, paymentSchedule }) as PaymentTarget;

// The sagas that these start have the same names: `payment/flows/sagas.ts`.

export const doOrderCardPaymentFlow = (
  cardParams: OrderCardParams,
  isNewCard: boolean,
  isPayingWithApplePay: boolean,
  isPayingWithTindlePay: boolean,
  paymentType: OrderPaymentType,
  paymentSchedule: PaymentScheduleValue,
  order: OrderId,
) =>
  action(ORDER_CARD_PAYMENT_FLOW_REQUESTED, {
    cardParams,
    isNewCard,
    isPayingWithApplePay,
    isPayingWithTindlePay,
    ...toTarget(paymentType, paymentSchedule),
    order,
  });

export const doOrderBankAccountPaymentFlow = (
  paymentType: OrderPaymentType,
  paymentSchedule: PaymentScheduleValue,
  order: OrderId,
  paymentTotal: string,
  paymentMethodId: number | string,
) =>
  action(ORDER_BANK_ACCOUNT_PAYMENT_FLOW_REQUESTED, {
    ...toTarget(paymentType, paymentSchedule),
    order,
    paymentTotal,
    paymentMethodId,
  });

/** `error` is a request's error, a failure action or a record with a `key`. `hideError` keeps the modal shut. */
export const orderPaymentFlowFailure = (error: unknown, hideError?: boolean) =>
  action(ORDER_PAYMENT_FLOW_FAILURE, { error, hideError });

export const setApplePayCardAccepted = (accepted: boolean) =>
  action(SET_APPLE_PAY_CARD_ACCEPTED, { accepted });

export const clearOrderErrorState = () => action(CLEAR_ORDER_ERROR_STATE);
export const closeOrderErrorModal = () => action(CLOSE_ORDER_ERROR_MODAL);
export const closeRedemptionModal = () => action(CLOSE_REDEMPTION_MODAL);
