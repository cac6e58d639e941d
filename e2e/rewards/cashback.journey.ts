import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import { cashbackOf } from '#/backend/state/rewards/cashback';
import { couponsOf } from '#/backend/state/rewards/promoWallet';
import { openCardTab, waitForCardTab } from '../support/cardTab';
import { press } from '../support/disputes';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';
import { payAtTill, pressPay } from '../support/till';

const openWallet = async (phone: Phone, balance: string) => {
  await phone.page
    .getByTestId('cashbackBalance')
    .filter({ hasText: `${balance} earnings balance` })
    .click();
  await waitForRoute(phone, 'cashbackWallet');
  await phone.settle();
};

const choosePromotion = async (phone: Phone, worth: string) => {
  await phone.page.getByTestId('redeemBtn').click();
  await phone.page.getByRole('radio', { name: `Get ${worth} off` }).click();
  await phone.settle();
};

journey(
  'a first visit joins; an offer, a purchase at the till, and earnings redeemed once',
  async world => {
    const consumer = findByEmail('cashback@mail.test')!;
    const phone = await world.openPhone({}, { signedInAs: consumer.email });
    const { page } = phone;
    await phone.settle();
    await page.getByTestId('walletTab').click();
    await phone.see('Earn when you shop in-store with Lumora');
    assert.equal(cashbackOf(consumer).status, 'ENROLLED_PENDING');
    await phone.settle();
    await phone.picture('joined');
    await phone.see('OK, got it');
    await phone.pressBack();
    await waitForCardTab(phone);
    await phone.see('$0.00 earnings balance');

    await page.getByRole('button', { name: /^Your Lumora in-store offers/ }).click();
    await page
      .getByTestId('cashbackOffersList')
      .getByRole('button', { name: /Fern & Thread/ })
      .click();
    await press(phone, 'Activate offer');
    await phone.see('Your  offer is activated and ready to shop! 🎉');
    await phone.picture('offer');
    await press(phone, 'Pay in-store now');
    await pressPay(phone);
    await payAtTill(phone, '60');
    await phone.see('Free delivery for a whole year');
    await phone.settle();
    await press(phone, 'Close');
    await page.getByText("You've unlocked partner offers").waitFor({ state: 'detached' });
    await press(phone, 'Close');
    await waitForCardTab(phone);

    await openWallet(phone, '$12.00');
    await choosePromotion(phone, '$10');
    await phone.picture('redeem');
    await page.getByTestId('continueButton').dblclick();
    await phone.see('Your redemption will be applied to your next qualifying spend');
    await page.getByTestId('currentBalance').getByText('$2.00').waitFor();
    await phone.see('In-store earnings ready to use');
    await phone.settle();
    await phone.picture('redeemed');
    assert.equal(couponsOf(consumer).filter(({ isCashback }) => isCashback).length, 1);
  },
);

journey(
  'a refused redemption leaves the sheet open, and who leaves may join again',
  async world => {
    const consumer = findByEmail('cashback-refused@mail.test')!;
    const phone = await world.openPhone({}, { signedInAs: consumer.email });
    const { page } = phone;
    await openCardTab(phone);
    await openWallet(phone, '$25.40');
    await choosePromotion(phone, '$20');
    await press(phone, 'Continue');
    await phone.see('Sorry, something went wrong. Please try again later.');
    await waitForRoute(phone, 'cashbackRedeemBottomSheet');
    await phone.escape();
    await waitForRoute(phone, 'cashbackWallet');
    await phone.pressBack();

    await page.getByRole('tab', { name: 'My Lumora' }).click();
    await press(phone, 'Settings');
    await press(phone, 'Lumora in-store offers settings');
    await press(phone, 'Opt-out');
    await press(phone, 'Opt-out of Lumora in-store offers');
    await phone.see('You’ve opted out');
    assert.deepEqual([cashbackOf(consumer).status, cashbackOf(consumer).balance], ['OPTED_OUT', 0]);
    await press(phone, 'Continue');
    await waitForRoute(phone, 'inStoreSettingsScreen');
    await press(phone, 'Opt-in');
    await page.getByRole('button', { name: 'Opt-out', exact: true }).waitFor();
    assert.equal(cashbackOf(consumer).status, 'ENROLLED_PENDING');
  },
);
