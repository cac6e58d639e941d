/*
 * Drives one pre-approval after another through its possible ends for each shopper: it lapses, is
 * declined, is cancelled by a change of card, and is finally spent, after which the purchase is
 * returned at the till. The steps run in the browser, while the journey also reads and changes the
 * backend's own state objects to set up a case or check a result. The amount to spend is read once
 * at the start, and the later expectations are worked out from it, so nothing before the final
 * purchase may use it up. The return comes last because it needs the order which that purchase
 * made.
 */
import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import { timeFromNow } from '#/backend/state/dates';
import { inStoreOf } from '#/backend/state/inStore/preApprovals';
import { lastPurchaseOf } from '#/backend/state/inStore/till';
import { ordersOf, totalOf } from '#/backend/state/orders/orders';
import { spendable } from '#/backend/state/orders/standing';
import { loyaltyOf } from '#/backend/state/rewards/loyalty';
import { openCardTab, waitForCardTab } from '../support/cardTab';
import { press } from '../support/disputes';
import { journey } from '../support/journey';
import { openOrders } from '../support/ordersList';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';
import {
  closeWallet,
  holdNearReader,
  openCheckout,
  payAtTill,
  pressPay,
  seeAmountToSpend,
} from '../support/till';

/** Partner offers wait for an opt-in in Britain. */
const SHOPPERS = [
  { email: 'till@mail.test', system: 'android', country: 'US', sign: '$', hasOffers: true },
  { email: 'till-gb@mail.test', system: 'ios', country: 'GB', sign: '£', hasOffers: false },
] as const;

/**
 * Takes the last matching button, since more than one Back button may be in the page at once.
 */
const goBack = async (phone: Phone) => {
  await phone.settle();
  await phone.page.getByRole('button', { name: 'Back', exact: true }).last().click();
};

/**
 * The click gives the amount field the focus; the digits go to the keyboard and not to the field,
 * so they would be lost without it.
 */
const calculate = async (phone: Phone, amount: string) => {
  await press(phone, /calculator/i);
  await phone.see('How much are you spending?');
  await phone.settle();
  await phone.page.getByTestId('calculatorAmount').click();
  await phone.page.keyboard.type(amount);
};

const enterSecurityCode = async (phone: Phone) => {
  await phone.see('Enter the CVV for your card');
  await phone.settle();
  await phone.page.getByTestId('cardSecurityCode').fill('482');
  await phone.page.getByTestId('submitCardBtn').click();
};

/**
 * The return is begun in the app but completed at the till: the refund button belongs to the till
 * that the reader step gives back, and the phone then has to reach the order by itself.
 */
const returnPurchase = async (phone: Phone, orderId: number) => {
  await openOrders(phone);
  await phone.page.getByRole('tab', { name: 'Active orders' }).click();
  await phone.page.getByTestId(`order-${orderId}`).click();
  await phone.page.getByTestId('returnOrderButton').click();
  await press(phone, 'Returning in-store');
  await phone.page.getByTestId('returnToCardBtn').click();
  await phone.see("You're all set!");
  const till = await holdNearReader(phone);
  await till.getByRole('button', { name: 'Refund the last purchase' }).click();
  await waitForRoute(phone, 'orderMain');
  await phone.see(/Refund/);
};

for (const { email, system, country, sign, hasOffers } of SHOPPERS) {
  journey(`${system}: a pre-approval ends in each way, and a purchase is returned`, async world => {
    const consumer = findByEmail(email)!;
    // Kept as the holder and not as one pre-approval, because each press of pay is followed by a
    // fresh look at its current one.
    const held = inStoreOf(consumer);
    const before = spendable(consumer);
    // Turns cents into the text on the screen: 123456 becomes 1,234.56 after the sign, and 90000
    // keeps both zeros as 900.00.
    const money = (cents: number) =>
      sign + (cents / 100).toLocaleString('en', { minimumFractionDigits: 2 });
    const phone = await world.openPhone({ country, system }, { signedInAs: email, hasClock: true });
    const { page } = phone;
    await openCardTab(phone);
    await seeAmountToSpend(phone, money(before));
    await page
      .getByRole('button')
      .filter({ has: page.getByTestId('disclaimerText') })
      .click();
    await phone.see('How is this amount determined?');
    await goBack(phone);
    await waitForCardTab(phone);

    await openCheckout(phone);
    await phone.see('Today');
    await phone.picture(`checkout-${system}`);
    await calculate(phone, '120.02');
    // 12,002 cents do not divide by four: three parts of 3,000 leave one of 3,002, which is the
    // 30.02 seen here. The part paid at the till is one of 3,000, so the final purchase lowers the
    // amount to spend by 9,002.
    await phone.see(`${sign}30.02`);
    await phone.picture(`calculator-${system}`);
    await goBack(phone);

    // It runs out.
    await pressPay(phone);
    await closeWallet(phone);
    const first = held.preApproval!;
    await phone.settle();
    // The browser's clock is moved separately below, so the backend's copy has to be made to
    // expire by hand.
    first.expiresAt = timeFromNow(0);
    // The wait is set up before the clock jumps, or a quick response could pass unnoticed.
    const renewed = page.waitForResponse(/pre-approval-summary/);
    await page.clock.fastForward('10:05');
    await renewed;

    // It is declined.
    await pressPay(phone);
    // Far more than the shopper may spend, so the till's attempt fails and the message repeats the
    // untouched starting amount.
    await payAtTill(phone, '9000');
    await phone.see(
      `Your order didn't go through. It exceeds your pre-approved spend amount of ${money(before)}.`,
    );
    await phone.picture(`declined-${system}`);

    // Another card cancels it.
    await pressPay(phone);
    await closeWallet(phone);
    // Keeps hold of this very object, so that its status can still be checked after the change of
    // card has ended it.
    const third = held.preApproval!;
    await press(phone, /Linked payment method/);
    const cancelled = page.waitForResponse(/\/cancelled/);
    await page.getByRole('radio', { name: /3063/ }).click();
    await cancelled;
    assert.equal(third.status, 'CANCELLED');
    await phone.settle();
    await press(phone, 'Continue');

    // It is spent, with no claimed offer to lower the price.
    loyaltyOf(consumer).offers = [];
    await pressPay(phone);
    await enterSecurityCode(phone);
    await payAtTill(phone, '120.02');
    if (hasOffers) {
      await phone.see('Free delivery for a whole year');
      await phone.settle();
      await phone.picture('partner-offers');
      await press(phone, 'Close');
      // The approval behind the offers is checked next, so the offers must be gone first.
      await page.getByText("You've unlocked partner offers").waitFor({ state: 'detached' });
    }
    await phone.see(`${sign}120.02`);
    await phone.see(`${sign}30.02`);
    await phone.settle();
    await phone.picture(`approved-${system}`);
    // Takes the first order of the list, which must be the purchase just made for the total and
    // the card below to match.
    const [order] = ordersOf(consumer);
    assert.deepEqual([totalOf(order), order.payment.truncatedNumber], [12_002, '3063']);

    if (system === 'android') await phone.pressBack();
    else await press(phone, 'Close');
    // The first part was paid at the till.
    await seeAmountToSpend(phone, money(before - 12_002 + 3000));

    await returnPurchase(phone, order.id);
    // Once refunded, the order may no longer count as the consumer's last purchase.
    assert.notEqual(lastPurchaseOf(consumer), order);
  });
}
