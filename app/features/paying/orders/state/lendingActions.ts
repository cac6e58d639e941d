import { action, type Failure, type Success } from '#/core/state/actions';
import type { PaymentConfirmation, PaymentInitResult } from '../answers';
import type { CardSideChoice, OrderCardParams } from '../paymentTypes';
import type { OrderId, PaymentScheduleRecord } from '../types';

export const CONSUMER_LENDING_SINGLE_PAYMENT_REQUEST = 'CONSUMER_LENDING_SINGLE_PAYMENT_REQUEST';
export const CONSUMER_LENDING_INIT_SINGLE_PAYMENT_SUCCESS =
  'CONSUMER_LENDING_INIT_SINGLE_PAYMENT_SUCCESS';
export const CONSUMER_LENDING_INIT_SINGLE_PAYMENT_FAILURE =
  'CONSUMER_LENDING_INIT_SINGLE_PAYMENT_FAILURE';
export const CONSUMER_LENDING_CONFIRM_SINGLE_PAYMENT_SUCCESS =
  'CONSUMER_LENDING_CONFIRM_SINGLE_PAYMENT_SUCCESS';
export const CONSUMER_LENDING_CONFIRM_SINGLE_PAYMENT_FAILURE =
  'CONSUMER_LENDING_CONFIRM_SINGLE_PAYMENT_FAILURE';

export const CONSUMER_LENDING_FULL_PAYMENT_REQUEST = 'CONSUMER_LENDING_FULL_PAYMENT_REQUEST';
export const CONSUMER_LENDING_INIT_FULL_PAYMENT_SUCCESS =
  'CONSUMER_LENDING_INIT_FULL_PAYMENT_SUCCESS';
export const CONSUMER_LENDING_INIT_FULL_PAYMENT_FAILURE =
  'CONSUMER_LENDING_INIT_FULL_PAYMENT_FAILURE';
export const CONSUMER_LENDING_CONFIRM_FULL_PAYMENT_SUCCESS =
  'CONSUMER_LENDING_CONFIRM_FULL_PAYMENT_SUCCESS';
export const CONSUMER_LENDING_CONFIRM_FULL_PAYMENT_FAILURE =
  'CONSUMER_LENDING_CONFIRM_FULL_PAYMENT_FAILURE';

export const CONSUMER_LENDING_ENABLE_AUTOPAY_REQUEST = 'CONSUMER_LENDING_ENABLE_AUTOPAY_REQUEST';
export const CONSUMER_LENDING_ENABLE_AUTOPAY_SUCCESS = 'CONSUMER_LENDING_ENABLE_AUTOPAY_SUCCESS';
export const CONSUMER_LENDING_ENABLE_AUTOPAY_FAILURE = 'CONSUMER_LENDING_ENABLE_AUTOPAY_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [CONSUMER_LENDING_SINGLE_PAYMENT_REQUEST]: CardSideChoice & {
      paymentSchedule: PaymentScheduleRecord;
      orderId: OrderId;
    };
    [CONSUMER_LENDING_INIT_SINGLE_PAYMENT_SUCCESS]: Success<PaymentInitResult>;
    [CONSUMER_LENDING_INIT_SINGLE_PAYMENT_FAILURE]: Failure;
    [CONSUMER_LENDING_CONFIRM_SINGLE_PAYMENT_SUCCESS]: Success<PaymentConfirmation>;
    [CONSUMER_LENDING_CONFIRM_SINGLE_PAYMENT_FAILURE]: Failure;
    [CONSUMER_LENDING_FULL_PAYMENT_REQUEST]: CardSideChoice & { orderId: OrderId };
    [CONSUMER_LENDING_INIT_FULL_PAYMENT_SUCCESS]: Success<PaymentInitResult>;
    [CONSUMER_LENDING_INIT_FULL_PAYMENT_FAILURE]: Failure;
    [CONSUMER_LENDING_CONFIRM_FULL_PAYMENT_SUCCESS]: Success<PaymentConfirmation>;
    [CONSUMER_LENDING_CONFIRM_FULL_PAYMENT_FAILURE]: Failure;
    [CONSUMER_LENDING_ENABLE_AUTOPAY_REQUEST]: { orderId: OrderId };
    [CONSUMER_LENDING_ENABLE_AUTOPAY_SUCCESS]: Success;
    [CONSUMER_LENDING_ENABLE_AUTOPAY_FAILURE]: Failure;
  }
}

// The first two have the names of the sagas that they start: `payment/flows/sagas.ts`.

export const doConsumerLendingSinglePaymentFlow = (
  cardParams: OrderCardParams,
  isNewCard: boolean,
  isPayingWithApplePay: boolean,
  isPayingWithTindlePay: boolean,
  paymentSchedule: PaymentScheduleRecord,
  orderId: OrderId,
) =>
  action(CONSUMER_LENDING_SINGLE_PAYMENT_REQUEST, {
    cardParams,
    isNewCard,
    isPayingWithApplePay,
    isPayingWithTindlePay,
    paymentSchedule,
    orderId,
  });

export const doConsumerLendingFullPaymentFlow = (
  cardParams: OrderCardParams,
  isNewCard: boolean,
  isPayingWithApplePay: boolean,
  isPayingWithTindlePay: boolean,
  orderId: OrderId,
) =>
  action(CONSUMER_LENDING_FULL_PAYMENT_REQUEST, {
    cardParams,
    isNewCard,
    isPayingWithApplePay,
    isPayingWithTindlePay,
    orderId,
  });

export const enableAutoPay = (orderId: OrderId) =>
  action(CONSUMER_LENDING_ENABLE_AUTOPAY_REQUEST, { orderId });
