import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';
import { scrollShopTo, scrollToEnd } from '../support/shop';

const TITLES = /^(Active|Your|Featured) offers$|Nuvra offers$/;

const card = ({ page }: Phone, merchant: string) =>
  page.getByTestId(/^loyaltyOfferCard/).filter({ hasText: merchant });

journey('a member finds in the shop what can be claimed and what has been', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test', hasWholeFeed: true });
  const { page } = phone;
  await scrollShopTo(phone, page.getByText('Welcome to Lumora!'));
  await phone.see("You've unlocked 3 Nuvra offers");
  await phone.picture('shop-offers');

  await card(phone, 'Copper Kettle Co').click();
  await waitForRoute(phone, 'loyaltyOfferBottomSheet');
  await phone.see('20% off your next order at Copper Kettle Co');
  await phone.picture('shop-offer-open');
  await phone.escape();
  await waitForRoute(phone, 'shopDirectory');

  await page.getByRole('button', { name: 'Active offers' }).click();
  await waitForRoute(phone, 'loyaltyActiveOffers');
});

journey('the older shop leads from a claimed offer to its store', async world => {
  const phone = await world.openPhone({ flagSet: 'older' }, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  await scrollShopTo(phone, page.getByText('Your offers'));
  await phone.see('Featured offers');
  await phone.picture('shop-offers-older');

  await page
    .getByRole('button', { name: /^Use Offer,/ })
    .first()
    .click();
  await waitForRoute(phone, 'inAppBrowser');
  await phone.picture('shop-offer-used');
});

journey('who is no member is asked to join before an offer opens', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'rewards@mail.test', hasWholeFeed: true });
  const offer = card(phone, 'Copper Kettle Co').filter({ hasText: 'Nuvra offer' });
  await (await scrollShopTo(phone, offer)).click();
  await waitForRoute(phone, 'loyaltyOptInBottomSheet');
  await phone.see('Join Nuvra Rewards for free');
});

journey('a guest has no offers of the program in the shop', async world => {
  const phone = await world.openPhone({ guest: true });
  await phone.see('Fern & Thread');
  await scrollToEnd(phone, 'shopFeed');
  assert.equal(await phone.page.getByText(TITLES).count(), 0);
});
