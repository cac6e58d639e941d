import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { campaigns } from '#/backend/ads/campaigns';
import { findStore } from '#/backend/shop/stores';
import { adCounts, countOf } from '#/backend/state/shopping/adCounts';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { scrollShopTo } from '../support/shop';

const adOf = (store: string) => campaigns.find(campaign => campaign.store.name === store)!.id;

const PATIENCE = 200;

const untilCounted = async ({ page }: Phone, store: string, what: string) => {
  for (let wait = 0; countOf(adOf(store), what) === 0; wait += 1) {
    assert.ok(wait < PATIENCE, `No ${what} of ${store}'s ad`);
    await page.waitForTimeout(100);
  }
};

const scrollTo = (phone: Phone, testId: string) =>
  scrollShopTo(phone, phone.page.getByTestId(testId));

const pressAndCount = async (phone: Phone, target: Locator, store: string) => {
  await target.click();
  await untilCounted(phone, store, 'click');
  await phone.settle();
  assert.equal(countOf(adOf(store), 'click'), 1);
};

journey('the banners turn, each is counted once, and the video plays', async world => {
  adCounts.clear();
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test', hasWholeFeed: true });
  const banners = ['Fern & Thread', 'Sunday Linen', 'Quiet Room Audio'];
  for (const store of banners) await untilCounted(phone, store, 'impression');
  await phone.page
    .getByTestId('adCountdown')
    .getByText(/^\d+s$/)
    .waitFor();
  await phone.picture('ads-countdown');
  // A sponsored tile's ad has its store's id.
  const tiles = [...adCounts.keys()].filter(id => findStore(id));
  assert.deepEqual(new Set(tiles.map(id => countOf(id, 'impression'))), new Set([1]));

  const spotlight = await scrollTo(phone, 'ads-shop_ad_slot2');
  await spotlight.getByLabel('Turn the sound on').click();
  await untilCounted(phone, 'Tidewater Swim', 'metric-76');
  await untilCounted(phone, 'Tidewater Swim', 'metric-74');
  await phone.picture('ads-video');
  assert.deepEqual(
    [...banners, 'Tidewater Swim'].map(store => countOf(adOf(store), 'impression')),
    [1, 1, 1, 1],
  );

  await scrollTo(phone, 'ads-shop_ad_slot5');
  await untilCounted(phone, 'Trail & Tarn', 'impression');
  await phone.picture('ads-spotlight');

  const last = await scrollTo(phone, 'ads-shop_ad_slot4');
  await untilCounted(phone, 'Loop Cycles', 'impression');
  await phone.picture('ads-network');
  await pressAndCount(phone, last.getByTestId('admobBanner'), 'Loop Cycles');
});

journey(
  'the older shop has its ads too, in French, and a press on a button counts once',
  async world => {
    adCounts.clear();
    const phone = await world.openPhone(
      { country: 'FR', flagSet: 'older', small: true },
      { signedInAs: 'camille@mail.test', hasWholeFeed: true },
    );
    await untilCounted(phone, 'Sunday Linen', 'impression');
    await phone.see('Des nuits douces');
    await phone.picture('ads-native-french');

    const spotlight = await scrollTo(phone, 'ads-shop_ad_slot2');
    await untilCounted(phone, 'Tidewater Swim', 'impression');
    await phone.picture('ads-spotlight-french');
    assert.equal(await phone.page.getByTestId('adVideo').count(), 0);

    await scrollTo(phone, 'ads-shop_ad_slot4');
    await untilCounted(phone, 'Loop Cycles', 'impression');
    await phone.picture('ads-footer-french');
    assert.equal(countOf(adOf('Loop Cycles'), 'impression'), 1);

    await spotlight.scrollIntoViewIfNeeded();
    await pressAndCount(
      phone,
      spotlight.getByRole('button', { name: 'Découvrir' }),
      'Tidewater Swim',
    );
  },
);
