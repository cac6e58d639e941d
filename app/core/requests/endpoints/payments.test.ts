/*
 * Checks the requests of the repayment endpoints, from the init calls through the confirm calls to
 * automatic payment. The table covers addresses and bodies, with the trace id handed in as a plain
 * string. Headers matter for the two confirm calls on the schedule paths, so a separate test sends
 * both and reads the recorded calls.
 */
import { testEndpoints, toCore } from '#/test/endpoints';
import { answerEveryCall } from '#/test/hosts';
import { paymentEndpoints } from './payments';

// Arguments left out must be absent from the body, while false has to stay: the first partial card
// row expects just traceId and usedOCR, the second keeps usedOCR as false. The lending init wraps
// its one id in a list, so 5 becomes [5].
testEndpoints(paymentEndpoints, toCore, [
  [
    'doInitInstallmentCardPaymentRequest',
    [[1, 2]],
    'POST consumers/payment-schedules/card/init',
    { paymentScheduleIds: [1, 2] },
  ],
  [
    'doInitInstallmentBankAccountPaymentRequest',
    [[1, 2]],
    'POST consumers/payment-schedules/paynow/init',
    { paymentScheduleIds: [1, 2] },
  ],
  ['doInitOrderCardPaymentRequest', [5], 'POST consumers/payment-schedules/5/card/init'],
  ['doInitOrderBankAccountPaymentRequest', [5], 'POST consumers/payment-schedules/5/paynow/init'],
  [
    'doInitPartialCardPaymentRequest',
    ['12.50', 7],
    'POST consumers/orders/7/custom-payment/init',
    { amount: '12.50' },
  ],
  [
    'doInitPartialBankAccountPaymentRequest',
    ['12.50', 7],
    'POST consumers/orders/7/custom-payment/init',
    { amount: '12.50' },
  ],
  [
    'doConfirmPartialCardPayment',
    ['trace', 7, true],
    'POST consumers/orders/7/custom-payment/confirm',
    { traceId: 'trace', usedOCR: true },
  ],
  [
    'doConfirmPartialCardPayment',
    ['trace', 7, false, 'm1', 'TINDLE_PAY'],
    'POST consumers/orders/7/custom-payment/confirm',
    { traceId: 'trace', usedOCR: false, paymentMethodId: 'm1', paymentMethodType: 'TINDLE_PAY' },
  ],
  [
    'doConfirmPartialBankAccountPayment',
    ['trace', 7, 'm1'],
    'POST consumers/orders/7/custom-payment/confirm',
    { traceId: 'trace', paymentMethodId: 'm1', paymentMethodType: 'ACH_BANK_ACCOUNT' },
  ],
  [
    'doFinalizeOrderCardPaymentRequest',
    ['seon', 'trace', true],
    'POST consumers/payment-schedules/card/confirm',
    { traceId: 'trace', usedOCR: true },
  ],
  [
    'doInitConsumerLendingSinglePaymentRequest',
    [5],
    'POST consumers/payment-schedules/paynow/lending/init',
    { paymentScheduleIds: [5] },
  ],
  [
    'doConfirmConsumerLendingSinglePaymentRequest',
    ['trace'],
    'POST consumers/payment-schedules/paynow/lending/confirm',
    { traceId: 'trace' },
  ],
  [
    'doInitConsumerLendingFullPaymentRequest',
    [7],
    'POST consumers/orders/7/full-payment/lending/init',
    {},
  ],
  [
    'doConfirmConsumerLendingFullPaymentRequest',
    [7, 'trace'],
    'POST consumers/orders/7/full-payment/lending/confirm',
    { traceId: 'trace' },
  ],
  ['doAutoPayConsumerLendingOrder', [7], 'POST consumers/orders/7/lending/enable-autopay'],
]);

// The payload enters at different places: first inner argument for the card, third outer argument
// for the bank account. Both must end in the same header.
test('both confirm calls on the schedule paths carry the SEON payload', async () => {
  const backEnd = answerEveryCall();
  await paymentEndpoints.doFinalizeOrderCardPaymentRequest('token', 'EUROPE')('seon', 'trace');
  await paymentEndpoints.doFinalizeOrderBankAccountPaymentRequest(
    'token',
    'EUROPE',
    'seon',
  )('trace', 'm1');

  // The bank call is the second one recorded. The address and body of the card call are already
  // covered by the table.
  const [, byBank] = backEnd.calls;
  // Header names ignore case, so the lower-case name finds the header however it was written.
  expect(backEnd.calls.map(({ headers }) => headers.get('x-seon-device-info'))).toEqual([
    'seon',
    'seon',
  ]);
  // The region given in the outer call, EUROPE, shows up as the "eu" host.
  expect(byBank).toMatchObject({
    request: 'POST https://core.eu.test/v1/consumers/payment-schedules/paynow/confirm',
    body: { traceId: 'trace', paymentMethodId: 'm1', paymentMethodType: 'ACH_BANK_ACCOUNT' },
  });
});
