/*
 * Checks the address each listed order endpoint asks for and the JSON body it posts. A row names
 * an endpoint, gives its inner arguments and the expected request, plus a body where one is
 * expected, and testEndpoints takes these rows together with toCore. The last test goes round the
 * table and calls an endpoint directly, because it expects an error and no request.
 */
import { testEndpoints, toCore } from '#/test/endpoints';
import { orderEndpoints } from './orders';

// The first three rows cover the optional arguments: with none the state falls back to ALL, a last
// id of 0 is falsy and so left out, and '9' is appended after the state. The finalise row passes
// an extra key, other, which must not reach the body.
testEndpoints(orderEndpoints, toCore, [
  ['doListOrdersRequest', [], 'GET consumers/orders?orderState=ALL'],
  ['doListOrdersRequest', [0, 'ACTIVE'], 'GET consumers/orders?orderState=ACTIVE'],
  ['doListOrdersRequest', ['9', 'ACTIVE'], 'GET consumers/orders?orderState=ACTIVE&lastOrderId=9'],
  ['doGetOrderRequest', ['7'], 'GET consumers/orders/7'],
  // What a link or a push brings stays one segment.
  ['doGetOrderRequest', ['../cards?x#'], 'GET consumers/orders/..%2Fcards%3Fx%23'],
  ['doFetchOrderPaymentSchedules', ['7'], 'GET consumers/orders/7/payment-schedules'],
  ['doFetchOwingPaymentSchedules', ['7'], 'GET consumers/payment-schedules/owing'],
  ['doFetchAmountDueSummary', [], 'GET consumers/amount-due-summary'],
  ['doCheckCanChangePaymentDate', ['5'], 'GET consumers/payment-schedules/5/change'],
  [
    'doChangePaymentDate',
    ['5', '2030-01-02'],
    'POST consumers/payment-schedules/5/change',
    { newPaymentDate: '2030-01-02' },
  ],
  ['doOrderChangePreferredCard', ['7', 'tok'], 'POST consumers/orders/7/payment-method/tok'],
  [
    'doOrderChangePreferredBankAccount',
    ['7', 'b1'],
    'POST consumers/orders/7/payment-method',
    { bankAccountId: 'b1' },
  ],
  [
    'doOrderChangePreferredCardWithApplePay',
    ['7', 's1'],
    'POST consumers/orders/7/payment-method',
    { paymentSourceId: 's1' },
  ],
  [
    'doOrderChangePreferredCardWithTindlePay',
    ['7', 't1'],
    'POST consumers/orders/7/payment-method',
    { tindlePaymentMethodId: 't1' },
  ],
  ['doOrderRefundAdviceRequest', ['7'], 'POST consumers/orders/7/refund-advice'],
  ['doGetOrphanedRefundsRequest', [], 'GET consumers/orphan-refunds'],
  ['doGetOrphanedOrdersRequest', [{ refundId: 3 }], 'GET consumers/orphan-refunds/3/orders'],
  [
    'doFinaliseOrphanedOrdersRequest',
    [{ orderTransactionId: 1, orphanRefundId: 2, other: 3 }],
    'POST consumers/orphan-refunds',
    { orderTransactionId: 1, orphanRefundId: 2 },
  ],
  ['doGetOrderOpenTickets', ['7'], 'GET zendesk/7/tickets'],
]);

// Percent-encoding leaves dots as they are, and URL resolution would fold "consumers/orders/.."
// into "consumers/", so such an id has to be refused. The throw comes while the path is built,
// before there is a promise, hence the wrapping arrow function and no await.
test.each(['.', '..'])('refuses the segment "%s", which would lead to another endpoint', id => {
  expect(() => orderEndpoints.doGetOrderRequest('token', 'EUROPE')(id)).toThrow("can't be part");
});
