import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import { toMoney } from '#/backend/state/money';
import { findOrder, outstandingOf, sumOver } from '#/backend/state/orders/orders';
import { KINDS, type OrderKind, seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { openRoute, waitForRoute } from '../support/routes';
import type { World } from '../support/world';

const jordan = () => findByEmail('jordan@mail.test')!;
const idOf = (kind: OrderKind) => seededOrderId(jordan(), kind);

/** What tells each kind from the others, in both generations. */
const SIGNS: Partial<Record<OrderKind, (string | RegExp)[]>> = {
  monthlyPlan: ['Loan details', 'Amount financed', 'Final Loan Agreement'],
  partlyRefunded: [/Partial refund/],
  overdue: [/Overdue/],
  inStorePaidOff: [/couldn.t retrieve your/],
  autopayOff: ['Turn on Autopay'],
  moneyApp: ["Payment retro'd", 'Original order amount'],
  singleUseCard: ['Single-Use Payment', 'VOLT CORNER', 'View in Volt Corner'],
  returning: ['Pending return'],
  bankPending: [/Bank •••• \d+/],
  tindlePay: ['$jordan-pays'],
  abroad: ['[£135 GBP @ 1.25]'],
  deferred: ['Pre-order'],
  promo: ['Lumora promo', 'Donation amount'],
  singleUsePending: ['Declined', /unused amount will be refunded/],
};

const start = async (world: World, flagSet: 'newest' | 'older') => {
  const phone = await world.openPhone({ flagSet }, { signedInAs: 'jordan@mail.test' });
  await phone.settle();
  return phone;
};

const open = async (phone: Phone, kind: OrderKind) => {
  await openRoute(phone, 'orderMain', { orderId: idOf(kind) });
  await phone.page.getByRole('heading', { name: KINDS[kind].shop }).waitFor();
  await phone.settle();
};

const press = (phone: Phone, name: string | RegExp) =>
  phone.page.getByRole('button', { name }).last().click();

const isBackOnOrder = async (phone: Phone) => {
  await waitForRoute(phone, 'orderMain');
  await phone.settle();
};

const countCalls = (phone: Phone, path: RegExp) =>
  phone.requests.filter(request => path.test(request.path)).length;

for (const flagSet of ['newest', 'older'] as const) {
  journey(`every kind of order opens with what it owes (${flagSet})`, async world => {
    const phone = await start(world, flagSet);
    const { page } = phone;
    for (const kind of Object.keys(KINDS) as OrderKind[]) {
      const owed = sumOver(findOrder(jordan(), idOf(kind)), outstandingOf);
      await open(phone, kind);
      for (const text of ['Store contact details', ...(SIGNS[kind] ?? [])]) await phone.see(text);
      const shown = await page.getByTestId('orderAmountOwed').innerText();
      assert.equal(shown.replace(/[$,]/g, ''), toMoney(owed, 'USD').amount, kind);
      const canPay = owed > 0 && kind !== 'deferred';
      assert.equal(await page.getByTestId('makePaymentButton').count(), Number(canPay), kind);
    }
  });

  journey(`an order’s sheets, documents and menu open and close (${flagSet})`, async world => {
    const phone = await start(world, flagSet);
    const { page } = phone;
    await open(phone, 'monthlyPlan');
    const frame = page.frameLocator('iframe');
    for (const name of ['Final Loan Agreement', 'Final Loan Agreement']) {
      await page.getByRole('link', { name }).click();
      await frame.getByRole('heading', { name }).waitFor();
      await frame.getByText('Loop Cycles').waitFor();
      await press(phone, /close/i);
      await isBackOnOrder(phone);
    }
    assert.equal(countCalls(phone, /consumers\/ppa\//), 2);

    await open(phone, 'plain');
    await page.getByTestId('storeEmail').click();
    await page.getByText('Send email to merchant').click();
    await page.getByText('Copy email to clipboard').waitFor({ state: 'detached' });
    await phone.settle();
    assert.match(JSON.stringify(await phone.calls('linking')), /mailto:help@fern-thread/);

    await page.getByTestId('orderOptionsButtonNew').click();
    await page.getByTestId(/orderOptionsButton-.*returningAnOrder/).dblclick();
    await waitForRoute(phone, 'returnOrder');
    await phone.pressBack();
    await isBackOnOrder(phone);
  });
}

journey(
  'closing an instalment’s sheet reloads nothing; coming back from paying does',
  async world => {
    const phone = await start(world, 'newest');
    const loads = () => countCalls(phone, /orders\/\d+\/payment-schedules/);
    await open(phone, 'plain');
    const before = loads();

    await press(phone, /1 of 4/);
    await waitForRoute(phone, 'PBIPaymentScheduleDetails');
    await phone.pressBack();
    await isBackOnOrder(phone);
    assert.equal(loads(), before);

    await press(phone, 'Make a payment');
    await waitForRoute(phone, 'orderInstallmentPayment');
    await phone.pressBack();
    await isBackOnOrder(phone);
    assert.equal(loads(), before + 1);
  },
);
