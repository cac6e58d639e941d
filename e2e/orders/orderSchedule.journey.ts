import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import {
  booksOf,
  byId,
  centsOf,
  chooseAmount,
  openOrder,
  payAndCheck,
  submitPayment,
} from '../support/orderPayments';
import type { Phone } from '../support/phone';
import { openRoute, shownRoutes, waitForRoute } from '../support/routes';

const JORDAN = 'jordan@mail.test';

const button = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name }).last();

const instalment = (phone: Phone, number: number) => byId(phone, `instalment-${number}`);

/** Whatever closes the sheet, the screen below it must stay. */
const closeSheet = async (phone: Phone, close: () => Promise<void>, below = 'orderMain') => {
  await close();
  await waitForRoute(phone, below);
  await phone.settle();
  assert.equal((await shownRoutes(phone)).at(-1), below);
};

journey('an instalment’s sheet tells how it was paid, also right after paying', async world => {
  const phone = await world.openPhone({}, { signedInAs: JORDAN });

  for (const [kind, number, sign, close] of [
    ['partlyRefunded', 3, '+$15.00', () => button(phone, 'Close').dblclick()],
    ['bankPending', 2, /Bayside Bank \S+6789/, () => phone.pressBack()],
    ['tindlePay', 1, 'Payment 1 of 4', () => phone.page.mouse.click(100, 100)],
    ['abroad', 1, 'Apple Pay', () => phone.escape()],
  ] as const) {
    await openOrder(phone, booksOf(JORDAN, kind));
    await instalment(phone, number).click();
    await phone.see(sign);
    await button(phone, 'Close').hover();
    await closeSheet(phone, close);
  }

  const books = booksOf(JORDAN, 'overdue');
  await openOrder(phone, books);
  assert.match(await instalment(phone, 2).innerText(), /Overdue\n\+Inc\. \$8\.00 late fee/);
  await chooseAmount(phone);
  await payAndCheck(phone, books, () => submitPayment(phone));
  await button(phone, /2 of 4 • Paid/).click();
  await phone.see('Late fee applied');
});

journey('the first generation opens a row to its payments and refunds', async world => {
  const phone = await world.openPhone({ flagSet: 'older' }, { signedInAs: JORDAN });
  await openOrder(phone, booksOf(JORDAN, 'partlyRefunded'));

  await instalment(phone, 3).click();
  await phone.see(/Payment\s+••4242/);
  await phone.see('-$15.00');
  await instalment(phone, 3).click();
  await phone.page.getByText('-$15.00').waitFor({ state: 'detached' });
});

journey('a monthly plan unfolds, and a refund says that interest is kept', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'late@mail.test' });
  await openRoute(phone, 'orderMain', { orderId: 21_898 });

  await button(phone, 'View all').click();
  await instalment(phone, 2).click();
  await phone.see(/Total refunded: \w+/);
  await phone.see('Payment 1 of 6');
  await button(phone, 'Paid interest non-refundable').click();
  await phone.see(/Interest is the only cost of borrowing with Lumora/);
  await closeSheet(phone, () => button(phone, 'Close').click());

  await button(phone, 'View less').click();
  await instalment(phone, 2).waitFor({ state: 'detached' });
});

journey('the banners and a pending amount explain themselves', async world => {
  const phone = await world.openPhone({}, { signedInAs: JORDAN });

  for (const [kind, banner, explanation] of [
    ['moneyApp', /Payment retro'd/, /\$86\.00 deposited back/],
    ['returning', /Pending return/, /now due on \w+ \w+,? \d{4}/],
  ] as const) {
    await openOrder(phone, booksOf(JORDAN, kind));
    await button(phone, banner).click();
    await phone.see(explanation);
    await closeSheet(phone, () => button(phone, /close/i).dblclick());
  }

  await openRoute(phone, 'ordersManagement');
  await phone.page.getByRole('tab', { name: 'Active orders' }).click();
  const { order } = booksOf(JORDAN, 'singleUsePending');
  await byId(phone, `order-${order.id}`).getByLabel('Information').click();
  await phone.see(/processed by Ivory Lane/);
  await closeSheet(phone, () => button(phone, /close/i).click(), 'ordersManagement');
});

journey('in France each instalment shows the back-end’s cents', async world => {
  const phone = await world.openPhone({ country: 'FR' }, { signedInAs: 'camille@mail.test' });
  const books = booksOf('camille@mail.test', 'monthlyPlan');
  await openOrder(phone, books);
  await byId(phone, 'viewAllButton').click();

  for (const [index, { amount }] of books.order.instalments.entries()) {
    assert.equal(await centsOf(phone, `instalmentAmount-${index + 1}`), amount);
  }
  await instalment(phone, 2).click();
  await phone.see('Paiement 1 sur 12');
});
