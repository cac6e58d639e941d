import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import {
  booksOf,
  byId,
  chooseAmount,
  chooseMethod,
  openOrder,
  PAID,
  payAndCheck,
  submitPayment,
} from '../support/orderPayments';

const GENERATIONS = [
  ['newest', 'jordan@mail.test'],
  ['older', 'ontime@mail.test'],
] as const;

for (const [flagSet, email] of GENERATIONS) {
  journey(`${flagSet}: a plan's next instalment is paid, then its balance`, async world => {
    const phone = await world.openPhone({ flagSet }, { signedInAs: email });
    const books = booksOf(email, 'monthlyPlan');
    await openOrder(phone, books);

    // The balance is loaded now, and must not be offered again as it was.
    await chooseAmount(phone);
    await phone.see('4th payment');
    await payAndCheck(phone, books, async () => {
      await submitPayment(phone);
      await phone.see(PAID);
    });

    const owed = books.owed();
    await chooseAmount(phone, 'remainingBalance');
    const payout = await payAndCheck(phone, books, () => submitPayment(phone));
    assert.ok(payout < owed, 'Paying early saves interest');
    assert.equal(books.owed(), 0);
    await phone.picture(`plan-${flagSet}-paid-off`);
  });

  journey(`${flagSet}: autopay is turned on, and an order gets another card`, async world => {
    const phone = await world.openPhone({ flagSet }, { signedInAs: email });
    const plan = booksOf(email, 'autopayOff');
    await openOrder(phone, plan);
    await byId(phone, 'autopay-button').click();
    await phone.see('Autopay is turned on!');
    await phone.page.getByTestId('autopay-button').waitFor({ state: 'detached' });
    assert.equal(plan.order.isAutopayOff, false);

    const books = booksOf(email, 'plain');
    await openOrder(phone, books);
    await byId(phone, 'orderPaymentMethod').click();
    await chooseMethod(phone, /0008/);
    await submitPayment(phone);
    await phone.see('Your card has successfully changed!');
    await byId(phone, 'orderPaymentMethod').getByText('0008').waitFor();
    assert.equal(books.order.payment.truncatedNumber, '0008');
  });
}
