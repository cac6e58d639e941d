import assert from 'node:assert/strict';

import { findByEmail } from '../../backend/state/consumers';
import { lastPurchaseOf } from '../../backend/state/till';
import { openOrder, press } from '../support/disputes';
import { journey } from '../support/journey';
import { logIn } from '../support/logIn';
import type { Phone } from '../support/phone';
import { goHome, markHome, openRoute, shownRoutes, waitForRoute } from '../support/routes';

const closeConsentSheet = async (phone: Phone) => {
  await phone.settle();
  await phone.page.getByLabel('bottomSheetCloseBtn').click();
  await phone.page.getByText('Accept upgrade').waitFor({ state: 'detached' });
};

journey(
  'the consent is asked for after the log-in and before a store, until it is given',
  async world => {
    const phone = await world.openPhone();
    const store = phone.page
      .getByTestId('storeCard')
      .and(phone.page.getByLabel('Fern & Thread', { exact: true }))
      .first();
    await logIn(phone, 'upgrade@mail.test');
    await phone.see('Faster approval decisions');
    await phone.pressBack();
    await phone.settle();
    assert.ok((await shownRoutes(phone)).includes('creditCheckBottomSheet'));
    await closeConsentSheet(phone);
    await markHome(phone);

    await store.click();
    await phone.see('Accept the upgrade to keep shopping');
    await closeConsentSheet(phone);
    assert.ok(!(await shownRoutes(phone)).includes('inAppBrowser'));

    await store.click();
    await press(phone, 'Accept upgrade');
    await waitForRoute(phone, 'inAppBrowser');
    await phone.settle();
    await goHome(phone);
    await store.click();
    await waitForRoute(phone, 'inAppBrowser');
  },
);

journey('a purchase is worked out, followed by partner offers, and returned', async world => {
  const phone = await world.openPhone({}, { flags: { 'lumora-card': true } });
  const { page } = phone;
  await logIn(phone, 'ontime@mail.test');
  await page.getByRole('tab', { name: 'My Lumora' }).click();
  await page.getByTestId('limitValue').filter({ hasText: /\d/ }).waitFor();
  const limit = await page.getByTestId('limitValue').innerText();
  await markHome(phone);
  await page.getByTestId('creditLimit').click();
  await phone.see('How is this amount determined?');
  await page.getByTestId('amount').filter({ hasText: limit, visible: true }).waitFor();
  await goHome(phone);

  await openRoute(phone, 'lumoraCardInStoreCheckout');
  await page.getByText('Today', { exact: true }).waitFor();
  await page.getByText('Shopping calculator').click();
  await waitForRoute(phone, 'paymentCalculatorScreen');
  await page.getByTestId('calculatorAmount').click();
  await page.keyboard.type('99.99');
  await phone.see('$25.02');
  await phone.picture('calculator');
  await phone.pressBack();

  await page.getByTestId('inStorePayButton').click();
  await press(phone, 'Hold near the reader');
  await press(phone, 'Charge');
  await phone.see('Free delivery for a whole year');
  await phone.settle();
  await phone.picture('partner-offers');
  await press(phone, 'Close button');
  await page.getByText("You've unlocked partner offers").waitFor({ state: 'detached' });
  await waitForRoute(phone, 'lumoraCardPaymentSuccessModal');
  await goHome(phone);

  const consumer = findByEmail('ontime@mail.test')!;
  const purchase = lastPurchaseOf(consumer)!;
  await openOrder(phone, purchase.id);
  await page.getByTestId('returnOrderButton').click();
  await press(phone, 'Returning in-store');
  await press(phone, 'Refund to Lumora Card');
  await phone.see("You're all set!");
  await phone.picture('return-wallet');
  await press(phone, 'Hold near the reader');
  await press(phone, 'Refund the last purchase');
  await waitForRoute(phone, 'orderMain');
  assert.notEqual(lastPurchaseOf(consumer), purchase);
});
