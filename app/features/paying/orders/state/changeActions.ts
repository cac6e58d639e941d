import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { ThreeDSCompletion } from '#/features/paying/cards/types';
import type { RescheduleOptions } from '../answers';
import type { CardChangeFields, OrderCardParams } from '../paymentTypes';
import type { OrderId, PaymentScheduleRecord } from '../types';

export const ORDER_CHANGE_PREFERRED_CARD_REQUEST = 'ORDER_CHANGE_PREFERRED_CARD_REQUEST';
export const ORDER_CHANGE_PREFERRED_CARD_SUCCESS = 'ORDER_CHANGE_PREFERRED_CARD_SUCCESS';
export const ORDER_CHANGE_PREFERRED_CARD_FAILURE = 'ORDER_CHANGE_PREFERRED_CARD_FAILURE';
export const ORDER_CHANGE_PREFERRED_CARD_TOKENIZATION_FAILURE =
  'ORDER_CHANGE_PREFERRED_CARD_TOKENIZATION_FAILURE';
export const ORDER_CHANGE_PREFERRED_CARD_USER_COMPLETE_3DS =
  'ORDER_CHANGE_PREFERRED_CARD_USER_COMPLETE_3DS';
export const ORDER_CHANGE_PREFERRED_CARD_USER_CANCEL_3DS =
  'ORDER_CHANGE_PREFERRED_CARD_USER_CANCEL_3DS';

export const ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_REQUEST =
  'ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_REQUEST';
export const ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_SUCCESS =
  'ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_SUCCESS';
export const ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_FAILURE =
  'ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_FAILURE';

export const PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST = 'PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST';
export const PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_SUCCESS =
  'PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_SUCCESS';
export const PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_FAILURE =
  'PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_FAILURE';

export const PAYMENT_RESCHEDULE_DATE_REQUEST = 'PAYMENT_RESCHEDULE_DATE_REQUEST';
export const PAYMENT_RESCHEDULE_DATE_REQUEST_SUCCESS = 'PAYMENT_RESCHEDULE_DATE_REQUEST_SUCCESS';
export const PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE = 'PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [ORDER_CHANGE_PREFERRED_CARD_REQUEST]: CardChangeFields;
    [ORDER_CHANGE_PREFERRED_CARD_SUCCESS]: Success;
    [ORDER_CHANGE_PREFERRED_CARD_FAILURE]: Failure;
    [ORDER_CHANGE_PREFERRED_CARD_TOKENIZATION_FAILURE]: NoFields;
    [ORDER_CHANGE_PREFERRED_CARD_USER_COMPLETE_3DS]: ThreeDSCompletion<CardChangeFields>;
    [ORDER_CHANGE_PREFERRED_CARD_USER_CANCEL_3DS]: NoFields;
    [ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_REQUEST]: {
      orderId: OrderId;
      bankAccountId: number | string;
    };
    [ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_SUCCESS]: Success;
    [ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_FAILURE]: Failure;
    [PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST]: {
      nextPayment: PaymentScheduleRecord;
      orderTitle?: string;
    };
    [PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_SUCCESS]: Success<RescheduleOptions>;
    [PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_FAILURE]: Failure;
    [PAYMENT_RESCHEDULE_DATE_REQUEST]: { paymentScheduleId: number; newPaymentDate: string };
    [PAYMENT_RESCHEDULE_DATE_REQUEST_SUCCESS]: Success;
    [PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE]: Failure;
  }
}

export const orderChangePreferredCard = (
  orderId: OrderId,
  cardParams: OrderCardParams,
  isNewCard: boolean,
  isPayingWithApplePay: boolean,
  isPayingWithTinpay: boolean,
  paymentSchedules: PaymentScheduleRecord[],
) =>
  action(ORDER_CHANGE_PREFERRED_CARD_REQUEST, {
    orderId,
    cardParams,
    isNewCard,
    isPayingWithApplePay,
    isPayingWithTinpay,
    paymentSchedules,
  });

export const orderChangePreferredBankAccount = (orderId: OrderId, bankAccountId: number | string) =>
  action(ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_REQUEST, { orderId, bankAccountId });

export const doPaymentRescheduleCheck = (nextPayment: PaymentScheduleRecord, orderTitle?: string) =>
  action(PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST, { nextPayment, orderTitle });

/** The date as "YYYY-MM-DD". */
export const doPaymentRescheduleRequest = (paymentScheduleId: number, newPaymentDate: string) =>
  action(PAYMENT_RESCHEDULE_DATE_REQUEST, { paymentScheduleId, newPaymentDate });
