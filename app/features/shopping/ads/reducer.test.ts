/*
 * Checks how ad decisions become the app's records and how the reducer files them. The first table
 * feeds one decision at a time through the shaping; the later cases send actions through the
 * reducer and compare slots, fetch flags and advertiser lists.
 */
import type { AdDecision } from '#/platform/services/adDecisions.types';
import { decision } from '#/test/ads';
import { listAdBySlot, setAdBySlot, setADEvents, setSponsoredSearchAdvertiser } from './actions';
import { adEvents } from './reducer';
import { adsStateFromResponse, shapeAdsResponse } from './shapeAds';

const simple = { ctbannerType: 'simple' };

// Each row gives a title, the creative's data and the part of the record that matters. The match
// is partial, so other fields of the record may differ unnoticed.
test.each([
  [
    'a file name is appended',
    { ...simple, ctbgImageUrl: 'https://a/', ctbgImage: 'b.png' },
    { imageUrl: 'https://a/b.png' },
  ],
  [
    'but not twice',
    { ...simple, ctbgImageUrl: 'https://a/b.png', ctbgImage: 'b.png' },
    { imageUrl: 'https://a/b.png' },
  ],
  ['and not to nothing', { ...simple, ctbgImage: 'b.png' }, { imageUrl: '' }],
  [
    'an unknown template falls back on the custom data',
    { ctbannerType: 'refer', imageUrl: 'i', customData: { type: 'refer', cta: 'https://to' } },
    { bannerType: 'refer', imageUrl: 'i', clickUrl: 'https://to' },
  ],
  [
    'a bare creative leads to its counter',
    {},
    { bannerType: 'simple', clickUrl: decision(1, {}).clickUrl },
  ],
  [
    'a native ad is marked as an ad',
    { ctbannerType: 'native', ctaText: 'Go', ctbrandName: 'Fern' },
    { disclosureText: 'Ad', ctaText: 'Go', name: 'Fern', dealUrl: '' },
  ],
  [
    'a tile has its own store',
    { ctbannerType: 'shopTile', customData: { storeId: '1' } },
    { storeId: '' },
  ],
  [
    'fields of the wrong type are absent',
    {
      ctbannerType: 'native',
      ctheadline: { a: 1 },
      ctclickUrl: ['x'],
      customData: { singleUsePayment: true },
    },
    { headline: '', clickUrl: '', singleUsePayment: undefined },
  ],
])('%s', (_name, data, record) => {
  expect(shapeAdsResponse(decision(1, data))).toMatchObject(record);
});

test('keeps only what is a decision', () => {
  // A string stands where a list of decisions belongs; the cast is needed to get it past the type
  // checker. The slot must come out as an empty list, just as one holding nothing but null does.
  const odd = 'sold out' as unknown as AdDecision[];
  expect(adsStateFromResponse({ a: [null], b: [null, decision(1, simple)], c: odd })).toEqual({
    a: [],
    b: [expect.objectContaining({ adId: 1 })],
    c: [],
  });
});

// Both slots start filled. Asking for b empties b and leaves a as it was, and the answer for b
// restores the first picture.
test('a slot is emptied and filled alone; a list replaces them all', () => {
  const won = [decision(1, simple)];
  const listed = adEvents(undefined, setADEvents({ decisions: { a: won, b: won } }));
  const asking = adEvents(listed, listAdBySlot('b'));
  expect(asking.items).toEqual({ a: listed.items.a, b: [] });

  const filled = adEvents(asking, setAdBySlot({ decisions: { b: won } }, 'b'));
  expect(filled.items).toEqual(listed.items);
  expect(filled.fetchingSlot.b).toEqual({ isFetchingBySlot: false, hasDoneFecthBySlot: true });
  // The new list names a alone, so b disappears altogether instead of staying behind with its old
  // ads.
  expect(adEvents(filled, setADEvents({ decisions: { a: won } })).items.b).toBeUndefined();
});

// The same entry goes into both lists, so any difference in the result comes from the reducer. The
// numeric storeId 42 becomes the text '42', while merchantId stays the number 7.
test('each list of advertisers has its own name for the network id', () => {
  const store = { merchantId: 7, name: 'Volt', logo: 'l' };
  const list = [{ ...store, networkMerchantId: 'n', storeId: 42, singleUsePayment: true }];
  const kept = { ...store, storeId: '42', isSingleUseCardStore: true };
  // The comparison is exact: a network id filed under the other list's key, or a leftover
  // singleUsePayment, would fail it.
  expect(
    adEvents(undefined, setSponsoredSearchAdvertiser({ storeSearch: list, productSearch: list }))
      .sponsoredMerchants,
  ).toEqual({
    storeSearch: [{ ...kept, avd_id: 'n' }],
    productSearch: [{ ...kept, networkMerchantId: 'n' }],
  });
});
