import assert from 'node:assert/strict';

import { storePageOf } from '#/backend/links';
import { findStores } from '#/backend/shop/search';
import { findStore } from '#/backend/shop/stores';
import { findByEmail } from '#/backend/state/consumers';
import { sendPush } from '#/backend/state/push';
import { checkoutsOf } from '#/backend/state/shopping/checkouts';
import { chargeSingleUseCard } from '#/backend/state/shopping/singleUseCharges';
import { press } from '../support/favorites';
import { waitForPage, webPage } from '../support/inAppBrowser';
import { journey } from '../support/journey';
import { openOrders } from '../support/ordersList';
import type { Phone } from '../support/phone';
import { goHome, markHome, openRoute, waitForRoute } from '../support/routes';
import { watchSecret } from '../support/secrets';
import { openSearch, scrollToEnd } from '../support/shop';
import {
  addToBag,
  announcementCloser,
  CARD_STORE,
  cardButton,
  closeAnnouncement,
  createCard,
  editBag,
  goToCheckout,
  pressInSheet,
  visitCardStore,
} from '../support/singleUseCard';

const CONTROLLER = /Lumi game controller/;
const CARD = /\b411111\d{10}\b|"cvc"/;

const cardNumberOnPage = (phone: Phone) => webPage(phone).getByLabel('Card number');

const announces = (phone: Phone, amount: string) =>
  phone.page.getByTestId('ghostCardSuccessToast.amount').getByText(amount).waitFor();

const openOptions = (phone: Phone) => phone.page.getByTestId('optionsButton').click();

const leaveBrowser = async (phone: Phone, answer?: string) => {
  await cardButton(phone, 'Close browser').click();
  if (answer) await phone.page.getByRole('alertdialog').getByText(answer, { exact: true }).click();
  await phone.page.getByTestId('ghostCardBrowser').waitFor({ state: 'detached' });
};

journey(
  'a cart becomes a card, is raised after a decline, and stands in the orders',
  async world => {
    const phone = await world.openPhone({}, { signedInAs: 'ontime@mail.test', hasWholeFeed: true });
    const { page } = phone;
    const shop = webPage(phone);
    const assertSentToShop = await watchSecret(phone, CARD, /\/charge$/);

    await visitCardStore(phone);
    await phone.picture('card-help');
    await pressInSheet(phone, 'Got it');
    await page.getByTestId('buyNowPayLater').click();
    await phone.picture('card-tip');
    await pressInSheet(phone, 'Got it');

    await addToBag(phone, CONTROLLER);
    await goToCheckout(phone);
    await shop.getByLabel('Express').check();
    await phone.picture('card-checkout');
    await createCard(phone);
    await announces(phone, '$85.75');
    await phone.picture('card-ready');
    assert.match(await cardNumberOnPage(phone).inputValue(), CARD);
    assert.equal(await shop.getByLabel('Name on card').inputValue(), 'Taylor Quinn');
    await closeAnnouncement(phone);

    // Express delivery takes the charge above the card.
    await shop.getByRole('button', { name: 'Place order' }).click();
    await waitForRoute(phone, 'ghostCardInsufficientAmount');
    await phone.picture('card-declined');
    await pressInSheet(phone, 'Update amount');
    await announces(phone, '$109.14');
    await closeAnnouncement(phone);
    await shop.getByRole('button', { name: 'Place order' }).click();

    await waitForRoute(phone, 'postCheckoutAdsBottomSheet');
    await phone.pressBack();
    await waitForRoute(phone, 'ghostCardBrowser');
    await waitForPage(phone, 'Thank you for your order');
    await phone.settle();
    await leaveBrowser(phone, 'OK');
    await assertSentToShop(2);

    await visitCardStore(phone);
    await phone.settle();
    assert.equal(await cardButton(phone, 'Got it').count(), 0);
    await leaveBrowser(phone);
    await openOrders(phone);
    await page.getByText('Active orders').click();
    await page
      .getByTestId('ordersList')
      .last()
      .filter({ hasText: /Volt Corner[^$]{0,30}Pending amount/ })
      .waitFor();
  },
);

const OTHER_STORE = findStore(20_001)!;

/** Adds what a hostile page would: fields for a card, where nobody sees them. */
const addHiddenForm = (body: Element) => {
  const form = document.createElement('form');
  form.id = 'hidden-form';
  form.style.cssText = 'position:absolute;left:-999px';
  form.innerHTML = ['Number', 'CCV']
    .map(name => `<input data-fill="CreditCards.CreditCard.${name}">`)
    .join('');
  body.append(form);
};

/** The shop's page leads to another site, which is after the card. It is given there only by hand. */
const leadCardAway = async (phone: Phone, address: string) => {
  const shop = webPage(phone);
  const field = shop.locator('#hidden-form input').first();
  await shop.locator('body').evaluate((_, url) => location.assign(url), address);
  await waitForPage(phone, OTHER_STORE.name);
  await shop.locator('body').evaluate(addHiddenForm);
  await phone.see(/^This is a different website/);
  await phone.picture('card-other-site');
  assert.equal(await field.inputValue(), '');
  await closeAnnouncement(phone);

  await openOptions(phone);
  await pressInSheet(phone, 'Apply my Single-Use Payment card');
  assert.match(await field.inputValue(), CARD);
  await cardButton(phone, 'Page back').click();
  await waitForPage(phone, 'Checkout');
};

journey(
  'a card stays with its shop, follows its cart, ends on restricted goods, and is cancelled',
  async world => {
    const phone = await world.openPhone(
      { system: 'ios' },
      { signedInAs: 'ontime@mail.test', hasWholeFeed: true },
    );
    const { page } = phone;
    const shop = webPage(phone);
    const consumer = findByEmail('ontime@mail.test')!;
    await visitCardStore(phone);
    await pressInSheet(phone, 'Got it');
    await addToBag(phone, CONTROLLER);
    await goToCheckout(phone);
    await createCard(phone);
    await closeAnnouncement(phone);
    await leadCardAway(phone, storePageOf(OTHER_STORE, world.address));

    await editBag(phone);
    await shop.getByRole('button', { name: /^One more/ }).click();
    await page.getByTestId('optionsButton').getByText('!').waitFor();
    await phone.picture('card-badge');
    assert.equal(await announcementCloser(phone).count(), 0);
    await openOptions(phone);
    await phone.picture('card-suggestion');
    await pressInSheet(phone, 'Update amount to $171.49');
    await announces(phone, '$171.49');
    await closeAnnouncement(phone);

    await addToBag(phone, /Gift card/);
    await phone.see(/We can't process "Gift card/);
    await phone.picture('card-restricted');
    await page.getByText('OK, got it').click();
    await shop.getByRole('button', { name: /^One fewer: Gift card/ }).click();
    await shop.getByRole('link', { name: /Gift card/ }).waitFor({ state: 'detached' });
    await goToCheckout(phone);

    // The back-end refuses to cancel a card of this amount.
    await createCard(phone, '409');
    await closeAnnouncement(phone);
    sendPush(consumer, 'SINGLE_USE_CARD_ZERO_AUTH_CONFIRM', { merchantName: 'Volt Corner' });
    await phone.see('Volt Corner order received');
    await openOptions(phone);
    await phone.picture('card-options');
    await phone.escape();
    await page
      .getByRole('heading', { name: 'Your purchase amount' })
      .waitFor({ state: 'detached' });
    await page.getByText('I understand').click();
    // The notice gave its room back to the page, and the closed sheet doesn't come into sight there.
    await openOptions(phone);
    await pressInSheet(phone, 'Cancel my Single-Use Payment');
    await cardButton(phone, 'Cancel Single-Use Payment').click();
    await phone.see(/We were unable to cancel/);
    assert.equal(await page.getByText(/successfully cancelled/).count(), 0);

    const [, second] = checkoutsOf(consumer).slice(-2);
    second.amount = 40_000;
    await cardButton(phone, 'Cancel Single-Use Payment').click();
    await phone.see(/successfully cancelled/);
    await page.getByText(/We were unable to cancel/).waitFor({ state: 'detached' });
    await page.getByText('OK, got it').click();
    await page.getByTestId('buyNowPayLater').waitFor();
    assert.deepEqual(
      checkoutsOf(consumer)
        .slice(-2)
        .map(({ status }) => status),
      ['CANCELLED', 'CANCELLED'],
    );

    // The cancelled card still stands in the shop's form.
    const { cardNumber: number, cvc: code, expiry } = second.card!;
    const typed = { number, code, expiry: expiry.split('-').toReversed().join('-') };
    for (const cents of [7795, 7795, 7795]) chargeSingleUseCard(second.store, typed, cents);
    await phone.see('Volt Corner purchase declined');
    await page.getByText('Visit Help Center').click();
    await waitForRoute(phone, 'zendeskHelpArticle');
  },
);

journey('a card that went with the app is found again, and cancelled', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'ontime@mail.test', hasWholeFeed: true });
  await visitCardStore(phone);
  await pressInSheet(phone, 'Got it');
  await addToBag(phone, CONTROLLER);
  await goToCheckout(phone);
  await createCard(phone);
  const card = checkoutsOf(findByEmail('ontime@mail.test')!).at(-1)!;

  await phone.openApp();
  await phone.see(/Single-Use Payment at Volt Corner is still active/);
  await phone.picture('card-kept');
  await cardButton(phone, 'Cancel Single-Use Payment').click();
  await waitForRoute(phone, 'ghostCardCancelScreen');
  await phone.settle();
  assert.equal(card.status, 'LIVE');
  await cardButton(phone, 'Cancel Single-Use Payment').click();
  await phone.see(/successfully cancelled/);
  assert.equal(card.status, 'CANCELLED');
  await phone.page.getByText('OK, got it').click();
  await waitForRoute(phone, 'tabRoot');
});

journey('a store that is switched off leaves the lists, which still page', async world => {
  const found = findStores('gifts', 'en-US');
  const [off, next] = found.slice(2);
  const flags = { 'ghost-card-rollout-20012': false, [`ghost-card-rollout-${off.id}`]: false };
  const phone = await world.openPhone(
    {},
    { signedInAs: 'jordan@mail.test', hasWholeFeed: true, flags },
  );
  const { page } = phone;
  await phone.settle();
  const feedStores = page.getByTestId('storeCard');
  await feedStores
    .and(page.getByLabel(findStore(20_013)!.name, { exact: true }))
    .first()
    .waitFor();
  assert.equal(await feedStores.and(page.getByLabel(CARD_STORE, { exact: true })).count(), 0);
  await markHome(phone);
  await (await openSearch(phone)).fill('gifts');
  await press(phone, /^Stores \d+/);
  const results = page.getByTestId('store-results');
  await results.getByLabel(next.name).first().waitFor();
  assert.equal(await results.getByLabel(off.name).count(), 0);
  await scrollToEnd(phone, 'store-results');
  await results.getByLabel(found.at(-1)!.name).first().waitFor();

  await goHome(phone);
  await openRoute(phone, 'tabRoot/stores/categoryScreen', { categorySlug: 'app-only' });
  await page.getByTestId('store-grid-item-20013').waitFor();
  assert.equal(await page.getByTestId('store-grid-item-20012').count(), 0);
});
