/*
 * Checks the requests for disputes, returns, billing agreements and purchase agreements. Two
 * tables are run because the purchase agreements must go to the default region's host while the
 * rest follow the consumer's region. Two further tests cover what a table row can't show: the
 * headers of a form upload, and how long a dispute call may wait compared with an ordinary read.
 */
import { testEndpoints, toCore } from '#/test/endpoints';
import { answerEveryCall } from '#/test/hosts';
import { disputeEndpoints } from './disputes';

/**
 * Built when the module loads, because the rows below refer to it as both argument and expected
 * body. The same form is sent again in the content type test.
 */
const form = new FormData();
form.append('reason', 'not received');

// The paging rows show that an offset of 0 is left out: 0 and 10 give ?limit=10, 20 and 10 give
// both values, and 0 alone gives no query. In the return row the order id 7 moves into the address
// and must not appear in the body.
testEndpoints(disputeEndpoints, toCore, [
  ['doReportProblemRequest', [7, form], 'POST consumers/orders/7/create-dispute', form],
  [
    'doCancelDisputeRequest',
    ['d1'],
    'POST consumers/disputes/d1/process',
    { action: 'CONSUMER_CANCEL', note: 'Dispute cancelled' },
  ],
  [
    'doAcceptDisputeRequest',
    ['d1'],
    'POST consumers/disputes/d1/process',
    { action: 'CONSUMER_CONFIRM_RECEPTION', note: 'Dispute accepted' },
  ],
  ['doRejectDisputeRequest', ['d1', form], 'POST consumers/disputes/d1/comment', form],
  ['doFetchOrderDisputeDetails', [7], 'GET consumers/orders/7/dispute'],
  [
    'doFinaliseOrderReturn',
    [{ orderReturnedId: 7, orderReturned: true, returnDate: 'd', returnReason: 'r' }],
    'POST consumers/orders/7/notify-return',
    { orderReturned: true, returnDate: 'd', returnReason: 'r' },
  ],
  ['doGetBillingAgreementsRequest', [0, 10], 'GET consumers/billing-agreements?limit=10'],
  [
    'doGetBillingAgreementsRequest',
    [20, 10],
    'GET consumers/billing-agreements?offset=20&limit=10',
  ],
  ['doGetBillingAgreementsRequest', [0], 'GET consumers/billing-agreements'],
  ['doGetBillingAgreementByIdRequest', ['a1'], 'GET consumers/billing-agreements/a1'],
  ['doCancelBillingAgreementRequest', ['a1'], 'DELETE consumers/billing-agreements/a1'],
  ['doGetOrdersForBillingAgreementRequest', ['a1'], 'GET consumers/billing-agreements/a1/orders'],
  [
    'doGetOrdersForBillingAgreementRequest',
    ['a1', 5, 10],
    'GET consumers/billing-agreements/a1/orders?offset=5&limit=10',
  ],
  [
    'doBillingAgreementChangePaymentMethod',
    ['a1', undefined, 's1', 't1'],
    'PUT consumers/billing-agreements/a1/payment-method',
    { paymentSourceId: 's1', tindlePaymentMethodId: 't1' },
  ],
  ['doGetPpaDocIdsRequest', [7], 'GET consumers/orders/7/ppa'],
  ['doGetRenderedPpaRequest', ['d1'], 'GET consumers/ppa/d1'],
]);

// The default region is another one than the consumer's.
testEndpoints(disputeEndpoints, { ...toCore, base: 'https://core.au.test/v1/' }, [
  ['doFetchPurchaseAgreements', [], 'GET consumers/purchase-agreements'],
  ['doFetchPurchaseAgreement', ['a1'], 'GET consumers/purchase-agreements/a1'],
]);

// A multipart body is split at a boundary string that is chosen when the form is encoded. A
// content type set by hand would lack that string, and the server could not separate the parts.
test('leaves the content type of a form to the HTTP client, which knows the boundary', async () => {
  const backEnd = answerEveryCall();
  await disputeEndpoints.doReportProblemRequest('token', 'EUROPE')(7, form);
  expect(backEnd.lastCall().headers.has('content-type')).toBe(false);
});

// Both calls get the same answer after 60 seconds; only their timeout settings differ, so the
// different outcomes come from those.
test('a dispute waits for its answer however long that takes', async () => {
  jest.useFakeTimers();
  const { fetch } = answerEveryCall();
  const answerLate = () =>
    new Promise<Response>(resolve => {
      // The response is made inside the timer, one for each call, because the body of a Response
      // can be read only once.
      setTimeout(() => resolve(new Response('{"late":true}')), 60_000);
    });
  // Replaces the immediate answer, and must be in place before the two calls start.
  fetch.mockImplementation(answerLate);
  const cancelled = disputeEndpoints.doCancelDisputeRequest('token', 'EUROPE')('d1');
  // The catch is attached at once. The read fails while the clock is being moved, before the
  // expectation below looks at it, and would otherwise count as an unhandled rejection.
  const readFailure = disputeEndpoints
    .doFetchOrderDisputeDetails(
      'token',
      'EUROPE',
    )(7)
    .catch((error: unknown) => error);

  // The async variant lets pending promises run between timers, so the code that follows each
  // timer gets its turn before the clock moves on.
  await jest.advanceTimersByTimeAsync(60_000);
  // The catch turned the rejection into a value, hence resolves for a call that failed.
  await expect(readFailure).resolves.toMatchObject({ message: 'timeout' });
  await expect(cancelled).resolves.toEqual({ late: true });
  // Puts the real clock back, so later code in this module does not wait on frozen timers.
  jest.useRealTimers();
});
