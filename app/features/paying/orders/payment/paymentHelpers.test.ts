import { getPaymentMethodAndIdByOrder, getSelectPaymentAmountType } from './paymentHelpers';

test.each([
  ['CREDIT_CARD', 'card-1'],
  ['APPLE_PAY', 'card-1'],
  ['TINDLE_PAY', 501],
  ['ACH_BANK_ACCOUNT', 501],
] as const)('%s is known by %s, though fields of an earlier method linger', (method, id) => {
  const order = { orderPayment: { method, id: 501, token: 'card-1' } };
  expect(getPaymentMethodAndIdByOrder(order)).toEqual({
    paymentMethod: method,
    paymentMethodId: id,
  });
});

test('an order that is not loaded has no method', () => {
  expect(getPaymentMethodAndIdByOrder()).toEqual({ paymentMethod: null, paymentMethodId: null });
});

test.each([
  ['PARTIAL', [{}, {}], 'CUSTOM'],
  ['INSTALLMENT', [{}, {}], 'TOTAL'],
  ['INSTALLMENT', [{}], 'NEXT'],
  ['INSTALLMENT', { paymentScheduleIds: [1, 2] }, 'NEXT'],
])('%s of %j is classed as %s', (type, schedule, amountType) => {
  expect(getSelectPaymentAmountType(type, schedule)).toBe(amountType);
});
