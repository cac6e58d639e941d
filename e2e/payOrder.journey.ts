import assert from 'node:assert/strict';

import { answerChallenge, holdUpCard, submitCard, TEST_CARDS } from './support/cardForm';
import { journey } from './support/journey';
import { logIn } from './support/logIn';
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
} from './support/orderPayments';
import type { Phone } from './support/phone';
import { openRoute, shownRoutes, waitForRoute } from './support/routes';

const closeFailure = ({ page }: Phone) =>
  page.getByRole('dialog').getByLabel('Close button').click();
const typeNewCard = async (phone: Phone, number: string) => {
  await phone.page.getByRole('tab', { name: 'New payment method' }).click();
  await submitCard(phone, number);
};

journey(
  'an order is paid bit by bit: by saved card, by Tindle Pay, and the rest from the bank',
  async world => {
    const phone = await world.openPhone();
    const books = booksOf('jordan@mail.test', 'twoOnOneDay');
    await logIn(phone, 'jordan@mail.test');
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

    await phone.send('back', undefined);
    await phone.settle();
    assert.equal(await centsOf(phone, 'totalOwed'), books.owedInAll());
  },
);

journey('a new card is refused, challenged and scanned, and then pays the balance', async world => {
  const phone = await world.openPhone({ country: 'GB' });
  const books = booksOf('emma@mail.test', 'plain');
  await logIn(phone, 'emma@mail.test');
  await openOrder(phone, books);
  await byId(phone, 'makePaymentButton').click();
  await phone.page.getByRole('radio', { name: /Total left to pay/ }).click();
  await byId(phone, 'confirmAmountButton').click();

  await payAndCheck(phone, books, async () => {
    await typeNewCard(phone, TEST_CARDS.unsupportedIssuer);
    await phone.see('Invalid payment method');
    await phone.picture('pay-2-refused');
    await closeFailure(phone);

    await submitCard(phone, TEST_CARDS.challengedAndScanned);
    await answerChallenge(phone, 'No, stop this');
    await phone.see('Authentication failed.');
    await closeFailure(phone);

    await byId(phone, 'submitCardBtn').click();
    await answerChallenge(phone, 'Yes, it is me');
    await phone.page.getByRole('button', { name: 'Scan card', exact: true }).click();
    await holdUpCard(phone, '0044');
    await phone.see(PAID);
  });
  assert.equal(books.owed(), 0);
  await phone.picture('pay-3-paid-off');
});

journey("the wallet's sheet is cancelled, fails, and then pays", async world => {
  const phone = await world.openPhone({ country: 'AU', system: 'ios' });
  const sheet = phone.page.getByRole('dialog', { name: 'Apple Pay' });
  const books = booksOf('olivia@mail.test', 'overdue');
  const payByWallet = async (button: string) => {
    await chooseMethod(phone, /Apple\sPay/);
    await submitPayment(phone);
    await sheet.getByText('33.00').first().waitFor();
    await sheet.getByRole('button', { name: button }).click();
  };
  await logIn(phone, 'olivia@mail.test');
  await openOrder(phone, books);
  await chooseAmount(phone);

  await payAndCheck(phone, books, async () => {
    await payByWallet('Cancel');
    await byId(phone, 'confirmPaymentMethodButton').waitFor();
    assert.equal(await phone.page.getByText('Whoops!').count(), 0);
    await payByWallet('Make this payment fail');
    await phone.see('something went wrong with your payment');
    await closeFailure(phone);
    await payByWallet('Confirm with side button');
    await phone.see(PAID);
  });
});

journey(
  'in the first generation, ticked instalments are paid by a new card and the rest from the bank',
  async world => {
    const phone = await world.openPhone({ flagSet: 'older' });
    const books = booksOf('jordan@mail.test', 'plain');
    await logIn(phone, 'jordan@mail.test');
    await openOrder(phone, books);

    await byId(phone, 'makePaymentButton').click();
    await phone.page.getByRole('checkbox', { name: /3rd payment/ }).click();
    await byId(phone, 'confirmAmountButton').click();
    const two = await payAndCheck(phone, books, async () => {
      await typeNewCard(phone, TEST_CARDS.plain);
      await phone.see(PAID);
    });
    assert.equal(two, 6000);

    await byId(phone, 'makePaymentButton').click();
    await byId(phone, 'customPayment').click();
    await byId(phone, 'customAmountInput').fill('12.34');
    await byId(phone, 'confirmCustomAmountButton').click();
    await phone.page.getByRole('tab', { name: 'Payment methods' }).click();
    await chooseMethod(phone, /6789/);
    await payAndCheck(phone, books, async () => {
      await submitPayment(phone);
      await phone.see('Your payment of $12.34 is pending');
      await phone.send('back', undefined);
    });
  },
);

journey('an overdue payment is made from the list, in euros, and the list follows', async world => {
  const phone = await world.openPhone({ country: 'FR' });
  const books = booksOf('camille@mail.test', 'overdue');
  const late = books.order.instalments[1];
  const owed = books.owedInAll();
  await logIn(phone, 'camille@mail.test');
  await payUpcoming(phone, late.id);
  await phone.see(/^33,00\s€$/);
  await submitPayment(phone);

  await waitForRoute(phone, 'ordersManagement');
  await phone.settle();
  assert.equal(books.owedInAll(), owed - 3300);
  assert.equal(await centsOf(phone, 'totalOwed'), owed - 3300);
  assert.equal(await phone.page.getByTestId(`instalment-${late.id}`).count(), 0);
});

journey(
  'an answer that is lost on its way leads to the order, which shows the payment',
  async world => {
    const phone = await world.openPhone({ country: 'NZ' });
    const books = booksOf('aroha@mail.test', 'plain');
    await logIn(phone, 'aroha@mail.test');
    await openOrder(phone, books);
    await chooseAmount(phone);
    await phone.page.route('**/card/confirm', route => route.fetch().then(() => route.abort()));

    await payAndCheck(phone, books, async () => {
      await submitPayment(phone);
      await phone.see('something went wrong with your payment');
      assert.equal((await shownRoutes(phone)).at(-1), 'orderPaymentMain');
      await closeFailure(phone);
    });
  },
);
