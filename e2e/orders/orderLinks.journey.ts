import assert from 'node:assert/strict';

import { addDays } from '#/backend/state/dates';
import { type OrderKind, seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { journey } from '../support/journey';
import { booksOf, byId } from '../support/orderPayments';
import type { Phone } from '../support/phone';
import { shownRoutes, waitForRoute } from '../support/routes';
import { countOutsideShop } from '../support/shop';

const JORDAN = 'jordan@mail.test';

const idOf = (kind: OrderKind) => booksOf(JORDAN, kind).order.id;

const followLink = (phone: Phone, id: number) =>
  phone.send('link', `https://lumora.example/en-US/order/${id}`);

const openMessage = (phone: Phone, id: number) =>
  phone.send('openedPush', {
    data: { type: 'ORDER_UPDATED', payload: JSON.stringify({ orderId: String(id) }) },
  });

const staysOn = async (phone: Phone, shop: string) => {
  await phone.page.getByRole('heading', { name: shop }).waitFor();
  await phone.settle();
  assert.equal((await shownRoutes(phone)).at(-1), 'orderMain');
};

for (const [flagSet, kind] of [
  ['newest', 'plain'],
  ['older', 'promo'],
] as const) {
  journey(`an order opens over another, with nothing of the first (${flagSet})`, async world => {
    const phone = await world.openPhone({ flagSet }, { signedInAs: JORDAN });
    const { page } = phone;
    await phone.settle();
    await openMessage(phone, idOf('singleUseCard'));
    await phone.see('View in Volt Corner');
    await phone.see('View Installment Agreement');
    await byId(phone, 'orderOptionsButtonNew').click();
    await phone.see('Change next payment date');

    await followLink(phone, idOf('monthlyPlan'));
    await staysOn(phone, 'Loop Cycles');
    await phone.see('Final Loan Agreement');
    await byId(phone, 'orderOptionsButtonNew').waitFor();
    assert.equal(await countOutsideShop(phone, /Volt Corner|Purchases|Installment Agreement/i), 0);

    await byId(phone, 'viewAllButton').click();
    await byId(phone, 'instalment-2').click();
    await phone.see('Payment 1 of 12');
    // The documents of this one can't be listed.
    await openMessage(phone, idOf('inStorePaidOff'));
    await staysOn(phone, 'Northside Grocer');
    assert.equal(await countOutsideShop(phone, /Loop Cycles|Loan|of 12/), 0);

    await phone.pressBack();
    await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();

    await followLink(phone, seededOrderId({ number: 1 }, 'plain'));
    await waitForRoute(phone, 'ordersManagement');
    await phone.see('Copper Kettle Co');
    assert.ok(!(await shownRoutes(phone)).includes('orderMain'));
  });

  journey(`a late answer for the order before doesn’t take the menu (${flagSet})`, async world => {
    const phone = await world.openPhone({ flagSet }, { signedInAs: JORDAN });
    const { page } = phone;
    const { order } = booksOf(JORDAN, kind);
    const due = order.instalments[1].dueDate!;
    await phone.settle();

    const slow = new RegExp(`orders/${idOf('inStore')}/payment-schedules`);
    let release = () => {};
    const released = new Promise<void>(resolve => (release = resolve));
    await page.route(slow, route => released.then(() => route.fallback()));
    const asked = page.waitForRequest(slow);
    await followLink(phone, idOf('inStore'));
    await asked;
    await followLink(phone, order.id);
    await page
      .getByText(/Online # \d+|1st payment/)
      .first()
      .waitFor();
    await page.getByRole('heading', { name: order.store.name }).waitFor();
    const answered = page.waitForResponse(slow);
    release();
    await answered;
    await phone.settle();

    await byId(phone, 'orderOptionsButtonNew').click();
    await page.getByText('Change next payment date').click();
    await page.getByRole('button', { name: 'Confirm date' }).click();
    await phone.see('Your next payment has been rescheduled');
    await staysOn(phone, order.store.name);
    assert.equal(order.instalments[1].dueDate, addDays(due, 1));
  });
}
