import { anOrder, dollars } from '#/test/orderFixtures';
import { countPaymentsMade } from './orderFigures';

test.each([
  { paid: 37.5, amount: 100, required: 4, made: 1.5 },
  { paid: 0, amount: 0, required: 4, made: 0 },
  { paid: 25, amount: 100, required: 0, made: 0 },
])('$paid of $amount in $required are $made payments', ({ paid, amount, required, made }) => {
  const orderSummary = {
    paid: dollars(paid),
    owed: dollars(amount - paid),
    orderAmountAfterRefund: dollars(amount),
  };
  expect(countPaymentsMade(anOrder({ orderSummary }), required)).toBe(made);
});
