import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import { addDays } from '#/backend/state/dates';
import {
  findOrder,
  isActive,
  ordersOf,
  outstandingOf,
  sumOver,
} from '#/backend/state/orders/orders';
import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { journey } from '../support/journey';
import { askForNewDate, openOrders, pageToEnd, scrollOrdersTo } from '../support/ordersList';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';

const consumerNamed = (name: string) => findByEmail(`${name}@mail.test`)!;

const totalOwedBy = (name: string, locale: string, currency: string) => {
  const owed = ordersOf(consumerNamed(name)).map(order => sumOver(order, outstandingOf));
  const cents = owed.reduce((sum, amount) => sum + amount, 0);
  return new Intl.NumberFormat(locale, { style: 'currency', currency }).format(cents / 100);
};

const press = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last().click();

/** "March 09", as the back-end means it. */
const dayOf = (date: string) =>
  new Date(date).toLocaleDateString('en-US', { month: 'long', day: '2-digit', timeZone: 'UTC' });

journey('the orders card leads to what is due, the active orders and all history', async world => {
  const jordan = consumerNamed('jordan');
  const total = totalOwedBy('jordan', 'en-US', 'USD');
  const phone = await world.openPhone({}, { signedInAs: jordan.email });
  const { page } = phone;
  await page.getByRole('tab', { name: 'My Lumora' }).click();
  await phone.see(`Total you owe ${total}`);
  await phone.see('You have an overdue payment');

  await openOrders(phone);
  await page.getByTestId('totalOwed').getByText(total).waitFor();
  const first = page.getByTestId(/^instalment-/).first();
  assert.match(await first.innerText(), /Copper Kettle Co\s+2 of 4 • Overdue\s+Pay \$33.00/);
  await phone.picture('orders-upcoming');

  await page.getByRole('tab', { name: 'Active orders' }).click();
  await page
    .getByTestId(`order-${seededOrderId(jordan, 'plain')}`)
    .getByText('$90.00')
    .waitFor();

  await page.getByRole('tab', { name: 'History' }).click();
  await phone.settle();
  await pageToEnd(phone, 'COMPLETED');
  const history = ordersOf(jordan).filter(order => !isActive(order));
  const oldest = page.getByTestId(`order-${history.at(-1)!.id}`);
  await oldest.scrollIntoViewIfNeeded();
  await phone.picture('orders-history-end');
  const seen = new Set<string | null>();
  for (let offset = 0; offset < history.length * 100; offset += 1000) {
    await scrollOrdersTo(phone, offset);
    for (const row of await page.getByTestId(/^order-\d+$/).all()) {
      seen.add(await row.getAttribute('data-testid'));
    }
  }
  assert.deepEqual(
    [...seen],
    history.map(({ id }) => `order-${id}`),
  );

  await oldest.click();
  await waitForRoute(phone, 'orderMain');
  await phone.see(history.at(-1)!.store.name);
});

journey('in France the orders are a tab, whose notice pays what is overdue', async world => {
  const phone = await world.openPhone(
    { country: 'FR', flagSet: 'older', small: true },
    { signedInAs: 'camille@mail.test' },
  );
  const { page } = phone;
  const tab = page.getByTestId('ordersTab');
  await tab.click();
  await phone.see(totalOwedBy('camille', 'fr-FR', 'EUR'));
  await phone.settle();

  const reloaded = page.waitForResponse(/amount-due-summary/);
  await tab.click();
  await reloaded;
  await scrollOrdersTo(phone, 150);
  await phone.picture('orders-tab-scrolled');

  await page.getByRole('link', { name: 'Payer' }).click();
  await waitForRoute(phone, 'orderInstallmentPayment');
  await phone.see(/41,33\s€/);
});

journey('a payment is moved to the very day that was picked, west of Greenwich', async world => {
  const ontime = consumerNamed('ontime');
  const orderId = seededOrderId(ontime, 'inStore');
  const instalment = findOrder(ontime, orderId).instalments[1];
  const before = instalment.dueDate!;
  const after = addDays(before, 7);

  const phone = await world.openPhone({}, { signedInAs: ontime.email, open: false });
  const { page } = phone;
  const session = await phone.context.newCDPSession(page);
  await session.send('Emulation.setTimezoneOverride', { timezoneId: 'Pacific/Honolulu' });
  await phone.openApp();
  await openOrders(phone);
  const row = page.getByTestId(`instalment-${instalment.id}`);
  await row.getByText(dayOf(before)).click();

  await askForNewDate(phone, orderId);
  await phone.see('Confirm date');
  await phone.picture('date-choice');
  await press(phone, /^Payment date/);
  await press(phone, 'Close');
  await page.getByRole('radio').last().waitFor({ state: 'detached' });
  await press(phone, /^Payment date/);
  await phone.picture('date-list');
  await page.getByRole('radio').last().click();
  const picked = await page.getByTestId('paymentDate').innerText();

  await page.getByRole('link', { name: "see FAQ's" }).click();
  await waitForRoute(phone, 'paymentReschedulingHelpWebView');
  await press(phone, /close/i);
  await phone.settle();
  assert.equal(await page.getByTestId('paymentDate').innerText(), picked);

  await press(phone, 'Confirm date');
  await phone.see('Your next payment has been rescheduled');
  await waitForRoute(phone, 'orderMain');
  assert.equal(instalment.dueDate, after);

  await askForNewDate(phone, orderId);
  await phone.see('Too many payments have been rescheduled on this order.');
  await press(phone, 'Back to order');
  await waitForRoute(phone, 'orderMain');
  await phone.pressBack();
  await waitForRoute(phone, 'ordersManagement');
  await scrollOrdersTo(phone, 600);
  await row.getByText(dayOf(after)).waitFor();
  // The page serves the next phone too.
  await session.detach();
});

journey('a late payment is refused a new date, and told why', async world => {
  const jordan = consumerNamed('jordan');
  const phone = await world.openPhone({ flagSet: 'older' }, { signedInAs: jordan.email });
  await askForNewDate(phone, seededOrderId(jordan, 'overdue'));
  await phone.see('Late payments cannot be rescheduled.');
  await press(phone, 'Back to order');
  await waitForRoute(phone, 'orderMain');
});
