import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { openRoute, shownRoutes, waitForRoute } from '../support/routes';

const CLAIM = /\/offers\/activate/;

const button = ({ page }: Phone, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/** The shop below has cards too. */
const card = ({ page }: Phone, ...texts: string[]) =>
  texts.reduce(
    (cards, hasText) => cards.filter({ hasText }),
    page.getByTestId('loyaltyOffersPage').getByTestId(/^loyaltyOfferCard/),
  );

const readClipboard = ({ page }: Phone) => page.evaluate(() => navigator.clipboard.readText());

const countClaims = (phone: Phone) => {
  const claims: string[] = [];
  phone.page.on('request', request => {
    if (CLAIM.test(request.url()) && request.method() === 'POST') claims.push(request.url());
  });
  return claims;
};

journey('a member claims an offer, goes to its shop, and a friend claims it too', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  await phone.context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await phone.settle();
  const claims = countClaims(phone);

  await openRoute(phone, 'loyaltyAvailableOffers');
  await phone.picture('offers-to-claim');
  await card(phone, 'Copper Kettle Co').click();
  await phone.page.route(CLAIM, route => route.fulfill({ status: 500, json: {} }), { times: 1 });
  await button(phone, 'Claim offer').click();
  await phone.see('Sorry, we encountered a problem');
  await phone.picture('offer-refused');
  await button(phone, 'Claim offer').dblclick();
  await button(phone, 'Claimed').waitFor();
  assert.equal(claims.length, 2);

  await button(phone, 'Share').click();
  await phone.see(/Check out this great Copper Kettle Co Nuvra rewards offer/);
  await phone.picture('offer-shared');
  await button(phone, 'Copy link').click();
  await button(phone, 'Copy link').waitFor({ state: 'detached' });
  const link = await readClipboard(phone);

  await button(phone, 'Use Offer').click();
  await waitForRoute(phone, 'inAppBrowser');
  assert.ok(!(await shownRoutes(phone)).includes('loyaltyOfferBottomSheet'));
  const rewardsButton = phone.page.getByTestId('loyaltyBrowserButton');
  await rewardsButton.getByTestId('checkIcon').waitFor();
  await rewardsButton.click();
  await phone.see('Applied');
  await phone.picture('offer-applied-in-shop');

  const friends = await world.openPhone({}, { signedInAs: 'ontime@mail.test' });
  await friends.settle();
  await friends.send('link', link);
  await friends.see('20% off your next order at Copper Kettle Co');
  await friends.picture('offer-by-link');
  await button(friends, 'Claim offer').click();
  await button(friends, 'Use Offer').waitFor();
});

journey(
  'a partner’s code is copied, past offers are told, and the welcome offer is taken',
  async world => {
    const phone = await world.openPhone({}, { signedInAs: 'many@mail.test' });
    await phone.context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await phone.settle();

    await openRoute(phone, 'loyaltyActiveOffers');
    await phone.see('Past offers');
    await phone.picture('offers-active');
    await button(phone, 'Discount codes').click();
    await card(phone, 'Fern & Thread').click();
    await button(phone, 'Copy').click();
    await phone.see('Code copied!');
    await phone.picture('offer-discount');
    assert.equal(await readClipboard(phone), 'FERN20');
    await phone.escape();
    await waitForRoute(phone, 'loyaltyActiveOffers');
    await phone.pressBack();

    await openRoute(phone, 'loyaltyAvailableOffers');
    await card(phone, 'Lumora', '10% off').click();
    await waitForRoute(phone, 'loyaltyWelcomeOfferBottomSheet');
    await button(phone, 'Claim offer').click();
    await button(phone, 'Claimed').waitFor();
    await phone.picture('offer-welcome');
    await phone.escape();

    // It holds in any shop, so it leads to all of them.
    const welcome = { offerId: 9001, screenContext: 'hub', isAlreadyActive: true };
    await openRoute(phone, 'loyaltyOfferBottomSheet', welcome);
    await button(phone, 'Use Offer').click();
    await waitForRoute(phone, 'shopDirectory');
  },
);

journey('the older sheet claims an offer and leads straight to its shop', async world => {
  const phone = await world.openPhone(
    { country: 'AU', flagSet: 'older' },
    { signedInAs: 'olivia@mail.test' },
  );
  await phone.settle();
  await openRoute(phone, 'loyaltyActiveOffers');
  await phone.see('Past offers');
  await phone.pressBack();
  await openRoute(phone, 'loyaltyAvailableOffers');
  await card(phone, 'Copper Kettle Co').click();
  await phone.see('You can claim 1 offer.');
  await button(phone, 'Claim offer').click();
  await waitForRoute(phone, 'inAppBrowser');
  await phone.see('Your offer will be automatically applied when you check out with Lumora.');
});
