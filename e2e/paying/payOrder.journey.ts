import assert from 'node:assert/strict';

import { TEST_CARDS } from '../support/cardForm';
import { journey } from '../support/journey';
import {
  booksOf,
  byId,
  centsOf,
  chooseAmount,
  chooseMethod,
  openOrder,
  PAID,
  payAndCheck,
  payUpcoming,
  submitPayment,
  typeNewCard,
} from '../support/orderPayments';
import { openRoute, waitForRoute } from '../support/routes';

journey(
  'an order is paid bit by bit: by saved card, by Tindle Pay, and the rest from the bank',
  async world => {
    const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
    const books = booksOf('jordan@mail.test', 'twoOnOneDay');
    await openRoute(phone, 'ordersManagement');
    await openOrder(phone, books);

    await chooseAmount(phone);
    const instalment = await payAndCheck(phone, books, async () => {
      await byId(phone, 'confirmPaymentMethodButton').dblclick();
      await phone.see(PAID);
    });
    assert.equal(instalment, 3008);
    await phone.picture('pay-1-paid');

    await byId(phone, 'makePaymentButton').click();
    await phone.page.getByRole('radio', { name: /Custom amount/ }).click();
    await byId(phone, 'confirmAmountButton').click();
    await waitForRoute(phone, 'customPaymentBottomSheet');
    for (const key of '35.07')
      await phone.page.getByRole('button', { name: key, exact: true }).click();
    await phone.page.getByRole('button', { name: 'Confirm amount $35.07' }).click();
    await chooseMethod(phone, /Tindle/);
    assert.equal(await payAndCheck(phone, books, () => submitPayment(phone)), 3507);

    await chooseAmount(phone);
    await chooseMethod(phone, /6789/);
    await payAndCheck(phone, books, async () => {
      await submitPayment(phone);
      await phone.see('Your payment of $25.07 is pending');
      await byId(phone, 'closePendingScreenButton').click();
    });

    await phone.pressBack();
    await phone.settle();
    assert.equal(await centsOf(phone, 'totalOwed'), books.owedInAll());
  },
);

journey(
  'in the first generation, ticked instalments are paid by a new card, and custom amounts by each saved method',
  async world => {
    const phone = await world.openPhone({ flagSet: 'older' }, { signedInAs: 'jordan@mail.test' });
    const books = booksOf('jordan@mail.test', 'plain');
    await openOrder(phone, books);

    await byId(phone, 'makePaymentButton').click();
    await phone.page.getByRole('checkbox', { name: /3rd payment/ }).click();
    await byId(phone, 'confirmAmountButton').click();
    const two = await payAndCheck(phone, books, async () => {
      await typeNewCard(phone, TEST_CARDS.plain);
      await phone.see(PAID);
    });
    assert.equal(two, 6000);

    for (const method of [/Tindle/, /0008/]) {
      await byId(phone, 'makePaymentButton').click();
      await byId(phone, 'customPayment').click();
      await byId(phone, 'customAmountInput').fill('4.1');
      await byId(phone, 'confirmCustomAmountButton').click();
      await phone.page.getByRole('tab', { name: 'Payment methods' }).click();
      await chooseMethod(phone, method);
      assert.equal(await payAndCheck(phone, books, () => submitPayment(phone)), 410);
    }

    await byId(phone, 'makePaymentButton').click();
    await byId(phone, 'customPayment').click();
    await byId(phone, 'customAmountInput').fill('12.34');
    await byId(phone, 'confirmCustomAmountButton').click();
    await phone.page.getByRole('tab', { name: 'Payment methods' }).click();
    await chooseMethod(phone, /6789/);
    await payAndCheck(phone, books, async () => {
      await submitPayment(phone);
      await phone.see('Your payment of $12.34 is pending');
      await phone.pressBack();
    });
  },
);

journey('an overdue payment is made from the list, in euros, and the list follows', async world => {
  const phone = await world.openPhone({ country: 'FR' }, { signedInAs: 'camille@mail.test' });
  const books = booksOf('camille@mail.test', 'overdue');
  const late = books.order.instalments[1];
  const owed = books.owedInAll();
  await payUpcoming(phone, late.id);
  await phone.see(/^41,33\s€$/);
  await submitPayment(phone);

  await waitForRoute(phone, 'ordersManagement');
  await phone.settle();
  assert.equal(books.owedInAll(), owed - 4133);
  assert.equal(await centsOf(phone, 'totalOwed'), owed - 4133);
  assert.equal(await phone.page.getByTestId(`instalment-${late.id}`).count(), 0);
});

journey('an order that is opened during a payment leaves no confirmation under it', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  const books = booksOf('jordan@mail.test', 'overdue');
  const owed = books.owed();
  await payUpcoming(phone, books.order.instalments[1].id);
  await phone.page.route('**/card/confirm', async route => {
    await openRoute(phone, 'orderMain', { orderId: 3920 });
    await route.continue();
  });
  await submitPayment(phone);
  await phone.see(PAID);
  await phone.see('Glow Counter');

  await phone.pressBack();
  await waitForRoute(phone, 'ordersManagement');
  assert.equal(books.owed(), owed - 3300);
});

journey('a payment whose answer is lost on its way is told as made', async world => {
  const phone = await world.openPhone({ country: 'NZ' }, { signedInAs: 'aroha@mail.test' });
  const books = booksOf('aroha@mail.test', 'plain');
  await openOrder(phone, books);
  await chooseAmount(phone);
  await phone.page.route('**/card/confirm', route => route.fetch().then(() => route.abort()));

  await payAndCheck(phone, books, async () => {
    await submitPayment(phone);
    await phone.see(PAID);
  });
});
