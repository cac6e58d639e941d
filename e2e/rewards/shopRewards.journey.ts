import assert from 'node:assert/strict';

import { closeBrowser, visitStore, waitForPage } from '../support/inAppBrowser';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';
import { openSearch } from '../support/shop';

const button = ({ page }: Phone, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

const openTab = ({ page }: Phone, name: string) => page.getByRole('tab', { name }).click();

const pressGiftShop = async (phone: Phone) => {
  await (await openSearch(phone)).fill('gift card');
  await phone.page
    .getByTestId('suggestion-container')
    .getByRole('button', { name: 'Gift Card Gallery', exact: true })
    .first()
    .click();
};

journey('who is no member joins in a shop, and claims its offer there once', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'rewards@mail.test', hasWholeFeed: true });
  const { page } = phone;
  await phone.settle();

  await pressGiftShop(phone);
  await waitForRoute(phone, 'loyaltyOptInBottomSheet');
  await phone.see('Join for free');
  await phone.picture('gift-shop-asks-to-join');
  await phone.escape();
  await waitForRoute(phone, 'searchContainer');
  await phone.pressBack();
  await waitForRoute(phone, 'shopDirectory');

  await visitStore(phone, 'Fern & Thread');
  await page.getByTestId('loyaltyBrowserButton').click();
  await phone.see('You can stack 2 Lumora offers');
  await phone.picture('shop-offers-to-join-for');
  const calls: string[] = [];
  page.on('request', request => {
    if (request.method() !== 'OPTIONS') calls.push(request.url());
  });
  await button(phone, 'Join & claim').dblclick();
  await button(phone, 'Claimed').waitFor();
  await phone.picture('shop-offer-claimed');
  const count = (call: string) => calls.filter(url => url.includes(call)).length;
  assert.deepEqual([count('/change-enrollment'), count('/offers/activate')], [1, 1]);
});

journey('gift cards and benefits open, and what is switched there stays', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'many@mail.test' });
  const { page } = phone;
  await phone.settle();
  await openTab(phone, 'Rewards');
  await button(phone, 'Exclusive gift cards').click();
  await waitForRoute(phone, 'loyaltyGiftCards');
  await page.getByPlaceholder('Search').last().fill('velo');
  await phone.picture('gift-cards-found');
  const card = page.getByTestId('loyaltyGiftCards').getByRole('button', { name: 'Velo Vita' });
  // As long as a hand presses: the card is drawn anew meanwhile.
  await card.click({ delay: 100 });
  await waitForPage(phone, 'Gift card');
  await phone.picture('gift-card-page');
  await closeBrowser(phone);
  await phone.pressBack();

  const openSwitch = async () => {
    await page.getByText('Pay nothing up front', { exact: true }).last().click();
    await waitForRoute(phone, 'loyaltyBenefitDetail');
    return page.getByRole('switch', { name: 'Pay nothing up front:' });
  };
  const control = await openSwitch();
  assert.equal(await control.isChecked(), false);
  await control.click();
  await phone.settle();
  await phone.picture('benefit-switched-on');

  await phone.closeApp();
  await phone.openApp();
  await openTab(phone, 'Rewards');
  assert.equal(await (await openSwitch()).isChecked(), true);
});
