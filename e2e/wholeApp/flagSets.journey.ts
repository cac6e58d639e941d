import assert from 'node:assert/strict';

import { closeBrowser, visitStore } from '../support/inAppBrowser';
import { journey } from '../support/journey';
import { booksOf, byId, PAID, submitPayment } from '../support/orderPayments';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';

const STORE = 'Fern & Thread';

const visitInApp = async (phone: Phone) => {
  await visitStore(phone, STORE);
  await closeBrowser(phone);
};

const visitOutside = async ({ page, context }: Phone) => {
  const opened = context.waitForEvent('page');
  await page
    .getByTestId('storeCard')
    .and(page.getByLabel(STORE, { exact: true }))
    .first()
    .click();
  await (await opened).getByRole('heading', { name: STORE, level: 1 }).waitFor();
};

/** Most other journeys have the newest. */
for (const [flagSet, visit] of [
  ['older', visitInApp],
  ['defaults', visitOutside],
] as const) {
  journey(`with the ${flagSet} flags a consumer pays, shops and leaves`, async world => {
    const phone = await world.openPhone({ flagSet }, { signedInAs: 'ontime@mail.test' });
    const { page } = phone;
    const books = booksOf('ontime@mail.test', 'plain');
    const before = books.sent();

    await page.getByRole('tab', { name: 'Orders' }).click();
    await phone.settle();
    await phone.picture(`flags-${flagSet}-1-orders`);
    await page.getByRole('tab', { name: 'Active orders' }).click();
    await page.getByTestId(`order-${books.order.id}`).click();
    await byId(phone, 'makePaymentButton').click();
    await phone.picture(`flags-${flagSet}-2-amount`);
    await byId(phone, 'confirmAmountButton').click();
    await page.getByRole('tab', { name: 'Payment methods' }).click();
    await submitPayment(phone);
    await phone.see(PAID);
    assert.ok(books.sent() > before);
    await phone.pressBack();

    await page.getByRole('tab', { name: 'Shop' }).click();
    await visit(phone);

    await page.getByTestId('shopProfileButton').click();
    await phone.picture(`flags-${flagSet}-3-profile`);
    await page.getByText('Log out').click();
    await waitForRoute(phone, 'launchRoot');
  });
}
