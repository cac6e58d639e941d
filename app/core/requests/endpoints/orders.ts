import type {
  AmountDueSummary,
  OpenTicketsAnswer,
  OrderAnswer,
  OrderSchedulesAnswer,
  OwingSchedulesAnswer,
  RescheduleOptions,
} from '#/features/paying/orders/answers';
import type { RefundCandidateOrder, OrphanedRefundItem } from '#/features/paying/refunds/types';
import { path, toQuery } from '../urlParts';
import { core, get, getList, post } from './call';
import type { Id } from './call';

/** Orders, their payment schedules and methods, refunds and help-desk tickets. */
export const orderEndpoints = {
  doListOrdersRequest: core((lastOrderId?: Id | null, orderState: string = 'ALL') =>
    getList<OrderAnswer[]>(
      `consumers/orders?${toQuery([
        ['orderState', orderState],
        ...(lastOrderId ? [['lastOrderId', lastOrderId] as const] : []),
      ])}`,
    ),
  ),
  doGetOrderRequest: core((orderId: Id) => get<OrderAnswer>(path`consumers/orders/${orderId}`)),
  doFetchOrderPaymentSchedules: core((orderId: Id) =>
    get<OrderSchedulesAnswer>(path`consumers/orders/${orderId}/payment-schedules`),
  ),
  doFetchOwingPaymentSchedules: core((_orderId?: Id) =>
    get<OwingSchedulesAnswer>('consumers/payment-schedules/owing'),
  ),
  doFetchAmountDueSummary: core(() => get<AmountDueSummary>('consumers/amount-due-summary')),
  doCheckCanChangePaymentDate: core((paymentScheduleId: Id) =>
    get<RescheduleOptions>(path`consumers/payment-schedules/${paymentScheduleId}/change`),
  ),
  doChangePaymentDate: core((paymentScheduleId: Id, newPaymentDate: string) =>
    post(path`consumers/payment-schedules/${paymentScheduleId}/change`, { newPaymentDate }),
  ),

  doOrderChangePreferredCard: core((orderId: Id, cardToken: Id) =>
    post(path`consumers/orders/${orderId}/payment-method/${cardToken}`),
  ),
  doOrderChangePreferredBankAccount: core((orderId: Id, bankAccountId: Id) =>
    post(path`consumers/orders/${orderId}/payment-method`, { bankAccountId }),
  ),
  doOrderChangePreferredCardWithApplePay: core((orderId: Id, paymentSourceId: Id) =>
    post(path`consumers/orders/${orderId}/payment-method`, { paymentSourceId }),
  ),
  doOrderChangePreferredCardWithTindlePay: core((orderId: Id, tindlePaymentMethodId: Id) =>
    post(path`consumers/orders/${orderId}/payment-method`, { tindlePaymentMethodId }),
  ),

  doOrderRefundAdviceRequest: core((orderId: Id) =>
    post(path`consumers/orders/${orderId}/refund-advice`),
  ),
  doGetOrphanedRefundsRequest: core(() =>
    getList<OrphanedRefundItem[]>('consumers/orphan-refunds'),
  ),
  doGetOrphanedOrdersRequest: core(({ refundId }: { refundId: Id }) =>
    getList<RefundCandidateOrder[]>(path`consumers/orphan-refunds/${refundId}/orders`),
  ),
  doFinaliseOrphanedOrdersRequest: core(
    ({ orderTransactionId, orphanRefundId }: { orderTransactionId: Id; orphanRefundId: Id }) =>
      post('consumers/orphan-refunds', { orderTransactionId, orphanRefundId }),
  ),
  doGetOrderOpenTickets: core((orderId: Id) =>
    get<OpenTicketsAnswer>(path`zendesk/${orderId}/tickets`),
  ),
};
