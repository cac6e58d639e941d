import assert from 'node:assert/strict';

import { consentOf } from '#/backend/families/account/consent';
import { findByEmail } from '#/backend/state/consumers';
import { openCardTab } from '../support/cardTab';
import { press } from '../support/disputes';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { goHome, markHome, shownRoutes, waitForRoute } from '../support/routes';
import { openCheckout, pressPay, seeAmountToSpend } from '../support/till';

const closeConsentSheet = async (phone: Phone) => {
  await phone.settle();
  await phone.page.getByTestId('bottomSheetCloseBtn').click();
  await phone.page.getByText('Accept upgrade').waitFor({ state: 'detached' });
};

for (const system of ['android', 'ios'] as const) {
  journey(
    `${system}: an overdue consumer is asked to consent, and has nothing to spend`,
    async world => {
      const consent = consentOf(findByEmail('jordan@mail.test')!);
      consent.creditChecks = { consented: null, version: null };
      const phone = await world.openPhone(
        { system },
        { signedInAs: 'jordan@mail.test', flags: { 'credit-check-consent': true }, open: false },
      );
      const store = phone.page
        .getByTestId('storeCard')
        .and(phone.page.getByLabel('Fern & Thread', { exact: true }))
        .first();
      await phone.openApp();
      await phone.see('Faster approval decisions');
      if (system === 'android') {
        await phone.pressBack();
        await phone.settle();
        assert.ok((await shownRoutes(phone)).includes('creditCheckBottomSheet'));
      }
      await closeConsentSheet(phone);
      await markHome(phone);

      await store.click();
      await phone.see('Accept the upgrade to keep shopping');
      await closeConsentSheet(phone);
      assert.ok(!(await shownRoutes(phone)).includes('inAppBrowser'));

      await store.click();
      await press(phone, 'Accept upgrade');
      await waitForRoute(phone, 'inAppBrowser');
      assert.equal(consent.creditChecks.consented, true);
      await phone.settle();
      await goHome(phone);

      await openCardTab(phone);
      await seeAmountToSpend(phone, '$0.00');
      await openCheckout(phone);
      await pressPay(phone);
      await phone.see(/You have one or more payments overdue/);
      await phone.picture(`overdue-${system}`);
      await phone.page.getByText('Go to Orders').click();
      await waitForRoute(phone, 'ordersManagement');
    },
  );
}
