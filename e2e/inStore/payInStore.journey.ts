import assert from 'node:assert/strict';

import { findByEmail } from '../../backend/state/consumers';
import { timeFromNow } from '../../backend/state/dates';
import { ordersOf, totalOf } from '../../backend/state/orders';
import { inStoreOf } from '../../backend/state/preApprovals';
import { journey } from '../support/journey';
import { logIn } from '../support/logIn';
import type { Phone } from '../support/phone';
import { openRoute, waitForRoute } from '../support/routes';
import { holdNearReader, payAtTill } from '../support/till';

const flags = { 'lumora-card': true, 'post-checkout-ads-instore': false };

const openCheckout = async (phone: Phone) => {
  await phone.settle();
  await openRoute(phone, 'lumoraCardInStoreCheckout');
  await phone.see('Pay at the Checkout');
};

/** The button is disabled until the checkout has loaded. */
const pressPay = async (phone: Phone) => {
  await phone.settle();
  await phone.page.getByTestId('inStorePayButton').click();
};

const closeWallet = async ({ page }: Phone) => {
  const wallet = page.getByRole('dialog').filter({ hasText: 'Hold near the reader' });
  await wallet.getByRole('button', { name: 'Cancel' }).click();
};

journey(
  'a purchase is declined, then approved, stands in the orders and is refunded',
  async world => {
    const consumer = findByEmail('till@mail.test')!;
    const phone = await world.openPhone({}, { flags });
    await logIn(phone, consumer.email);
    await openCheckout(phone);
    await phone.see('4242');
    await phone.see('Today');
    await phone.picture('checkout');

    await pressPay(phone);
    await payAtTill(phone, '9000');
    await phone.see(/It exceeds your pre-approved spend amount of \$[\d,.]+\./);
    await phone.picture('declined');
    const before = inStoreOf(consumer).preApproval!.cents;

    await pressPay(phone);
    await payAtTill(phone, '120.02');
    await phone.see('Your purchase is complete!');
    await phone.see('$120.02');
    await phone.see('$30.01');
    await phone.picture('approved');
    const [order] = ordersOf(consumer);
    assert.deepEqual([order.source, totalOf(order)], ['POS_CARD', 12_002]);

    await phone.page.getByRole('button', { name: 'Close Button' }).click();
    await waitForRoute(phone, 'walletTab');
    await openCheckout(phone);
    await pressPay(phone);
    const till = await holdNearReader(phone);
    await phone.picture('till');
    // The first part was paid at the till.
    assert.equal(inStoreOf(consumer).preApproval!.cents, before - 12_002 + 3001);

    await till.getByRole('button', { name: 'Refund the last purchase' }).click();
    await waitForRoute(phone, 'orderMain');
    await phone.see(new RegExp(String(order.id)));
    await phone.see(/Refund/);
  },
);

journey(
  'on an iPhone a pre-approval runs out, and the next ends with a change of card',
  async world => {
    const consumer = findByEmail('till-gb@mail.test')!;
    const held = inStoreOf(consumer);
    const phone = await world.openPhone(
      { country: 'GB', system: 'ios' },
      { flags, hasClock: true },
    );
    const { page } = phone;
    await logIn(phone, consumer.email);
    await openCheckout(phone);
    await pressPay(phone);
    await closeWallet(phone);
    const first = held.preApproval!;

    await phone.settle();
    first.expiresAt = timeFromNow(0);
    const renewed = page.waitForResponse(/pre-approval-summary/);
    await page.clock.fastForward('10:05');
    await renewed;
    await pressPay(phone);
    await closeWallet(phone);
    const second = held.preApproval!;
    assert.notEqual(second.id, first.id);

    await page.getByRole('button', { name: /Linked payment method/ }).click();
    const cancelled = page.waitForResponse(/\/cancelled/);
    await page.getByRole('radio', { name: /0008/ }).click();
    await cancelled;
    assert.equal(second.status, 'CANCELLED');
  },
);
