/*
 * Describes the calls that start and confirm repayments of single schedules, several schedules,
 * part of an order or a lending order. Most endpoints go through core, so they are called twice:
 * first with token and region, then with the payment's own arguments. The bank confirm on the
 * schedule path is written out with sendToCore, because it needs a third outer argument that is
 * then sent as a header. No trace id is remembered here, so the caller has to carry it from one
 * step to the next.
 */
import type { Region } from '#/core/constants/regions';
import type { PaymentConfirmation, PaymentInitResult } from '#/features/paying/orders/answers';
import { path } from '../urlParts';
import { core, post, sendToCore } from './call';
import type { Id } from './call';

/**
 * The two bank confirm calls, for a partial payment and for schedules, send this fixed type beside
 * the method id, so their callers cannot choose another. The card confirm calls take the type from
 * the caller instead, and when it is left out its undefined value drops out of the JSON, as do the
 * other optional fields. Since the text goes over the wire as it stands, changing it changes the
 * request. The lending confirm calls send a trace id with neither a method nor a type.
 */
const ACH_BANK_ACCOUNT = 'ACH_BANK_ACCOUNT';

/** Repayments: an init call opens one, a confirm call settles it under the same trace id. */
export const paymentEndpoints = {
  doInitInstallmentCardPaymentRequest: core((paymentScheduleIds: readonly Id[]) =>
    post<PaymentInitResult>('consumers/payment-schedules/card/init', { paymentScheduleIds }),
  ),
  doInitInstallmentBankAccountPaymentRequest: core((paymentScheduleIds: readonly Id[]) =>
    post<PaymentInitResult>('consumers/payment-schedules/paynow/init', { paymentScheduleIds }),
  ),
  doInitOrderCardPaymentRequest: core((paymentScheduleId: Id) =>
    post<PaymentInitResult>(path`consumers/payment-schedules/${paymentScheduleId}/card/init`),
  ),
  doInitOrderBankAccountPaymentRequest: core((paymentScheduleId: Id) =>
    post<PaymentInitResult>(path`consumers/payment-schedules/${paymentScheduleId}/paynow/init`),
  ),
  doInitPartialCardPaymentRequest: core((amount: unknown, orderId: Id) =>
    post<PaymentInitResult>(path`consumers/orders/${orderId}/custom-payment/init`, { amount }),
  ),
  doInitPartialBankAccountPaymentRequest: core((amount: unknown, orderId: Id) =>
    post<PaymentInitResult>(path`consumers/orders/${orderId}/custom-payment/init`, { amount }),
  ),

  doConfirmPartialCardPayment: core(
    (
      traceId: string,
      orderId: Id,
      usedOCR?: boolean,
      paymentMethodId?: Id,
      paymentMethodType?: string,
    ) =>
      post<PaymentConfirmation>(path`consumers/orders/${orderId}/custom-payment/confirm`, {
        traceId,
        usedOCR,
        paymentMethodId,
        paymentMethodType,
      }),
  ),
  doConfirmPartialBankAccountPayment: core((traceId: string, orderId: Id, paymentMethodId: Id) =>
    post<PaymentConfirmation>(path`consumers/orders/${orderId}/custom-payment/confirm`, {
      traceId,
      paymentMethodId,
      paymentMethodType: ACH_BANK_ACCOUNT,
    }),
  ),
  doFinalizeOrderCardPaymentRequest: core(
    (
      seonDeviceInfo: string | null | undefined,
      traceId: string,
      usedOCR?: boolean,
      paymentMethodId?: Id,
      paymentMethodType?: string,
    ) =>
      post<PaymentConfirmation>(
        'consumers/payment-schedules/card/confirm',
        { traceId, usedOCR, paymentMethodId, paymentMethodType },
        { headers: { 'X-SEON-Device-Info': seonDeviceInfo } },
      ),
  ),
  /** Takes the SEON payload as a third outer argument. */
  doFinalizeOrderBankAccountPaymentRequest:
    (accessToken: string | null, region?: Region | null, seonDeviceInfo?: string | null) =>
    (traceId: string, paymentMethodId: Id) =>
      sendToCore(
        post<PaymentConfirmation>(
          'consumers/payment-schedules/paynow/confirm',
          { traceId, paymentMethodId, paymentMethodType: ACH_BANK_ACCOUNT },
          { headers: { 'X-SEON-Device-Info': seonDeviceInfo } },
        ),
        region,
        accessToken,
      ),

  doInitConsumerLendingSinglePaymentRequest: core((paymentScheduleId: Id) =>
    post<PaymentInitResult>('consumers/payment-schedules/paynow/lending/init', {
      paymentScheduleIds: [paymentScheduleId],
    }),
  ),
  doConfirmConsumerLendingSinglePaymentRequest: core((traceId: string) =>
    post<PaymentConfirmation>('consumers/payment-schedules/paynow/lending/confirm', { traceId }),
  ),
  doInitConsumerLendingFullPaymentRequest: core((orderId: Id) =>
    post<PaymentInitResult>(path`consumers/orders/${orderId}/full-payment/lending/init`, {}),
  ),
  doConfirmConsumerLendingFullPaymentRequest: core((orderId: Id, traceId: string) =>
    post<PaymentConfirmation>(path`consumers/orders/${orderId}/full-payment/lending/confirm`, {
      traceId,
    }),
  ),
  doAutoPayConsumerLendingOrder: core((orderId: Id) =>
    post(path`consumers/orders/${orderId}/lending/enable-autopay`),
  ),
};
