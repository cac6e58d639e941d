import { action, NO_ACTION } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import { rootReducer } from '#/shell/rootReducer';
import { mockFeatureFlagAppState } from '#/test/setupComponent';
import {
  getCreditCheckMultiVariateCopy,
  getInAppBrowserOriginWhitelist,
  getRegistrationRedesignV1SkipPin,
  getShopFeedHeaderDisplayInfo,
  getShopRecentlyViewedItemsCarouselPosition,
  getSponsoredCategoryStoresFlag,
  getSpotlightDisplayVariation,
} from './fieldSelectors';
import { getIsADeniedMerchantOnInAppBrowser, getIsStorefront } from './merchantSelectors';
import { getDebugFeatureFlags, getFeatureFlag, getIdsListByFlag } from './readFlags';
import { getMerchantsAffiliateDisclaimerEnabled } from './selectors';
import type { FeatureFlags, FlagOverrides } from './types';

const start = rootReducer(undefined, action(NO_ACTION));

const withFlags = (flags: FeatureFlags, overrides: FlagOverrides = {}): RootState => ({
  ...start,
  ...mockFeatureFlagAppState({ ...start.featureFlags.flags, ...flags }, overrides),
});

const on = { enabled: true };

test('an override is laid over the record, and makes one where there is none', () => {
  const state = withFlags(
    {},
    {
      'membership-enabled': true,
      'merchants-affiliate-disclaimer': false,
      kevel_shop_spotlight_display: { variation: 'on' },
    },
  );
  expect(getFeatureFlag(state, 'membership-enabled')).toEqual({ enabled: true });
  expect(getMerchantsAffiliateDisclaimerEnabled(state)).toBe(false);
  expect(getMerchantsAffiliateDisclaimerEnabled(start)).toBe(true);
  expect(getFeatureFlag(state, 'kevel_shop_spotlight_display')?.variation).toBe('on');
  expect(getSpotlightDisplayVariation(state)).toBe('off');
});

test('a record without an override keeps its identity', () => {
  expect(getFeatureFlag(start, 'lumora-card')).toBe(start.featureFlags.flags['lumora-card']);
});

test('developers can switch the flags that have a switch', () => {
  const switchable = Object.keys(getDebugFeatureFlags(withFlags({ bare: true as never, on })));
  expect(switchable).toContain('on');
  expect(switchable).not.toContain('bare');
  expect(switchable).not.toContain('credit-limit-loading');
});

test('reads lists of ids as texts', () => {
  const state = withFlags({
    'in-app-browser': { merchantsDenyList: [41243, '552', 0, true, null, ''] },
  });
  expect(getIdsListByFlag(state)('in-app-browser')('merchantsDenyList')).toEqual(['41243', '552']);
  expect(getIdsListByFlag(state)('in-app-browser')('missing')).toEqual([]);
  expect(getIsADeniedMerchantOnInAppBrowser(state)('41243')).toBe(true);
  expect(getIsADeniedMerchantOnInAppBrowser(state)(1)).toBe(false);
});

test('falls back where a field has no sound value', () => {
  expect(getCreditCheckMultiVariateCopy(start)).toBe('1');
  expect(getRegistrationRedesignV1SkipPin(start)).toBe(false);
  expect(getSponsoredCategoryStoresFlag(start)).toBeUndefined();
  expect(getShopFeedHeaderDisplayInfo(start)).toHaveLength(9);

  const state = withFlags({
    'shop-recently-viewed-items': { position: 'left' },
    'iab-origin-whitelist': { ...on, whitelist: 'https://a.example' },
    'shop-feed-display-info': { ...on, header: [] },
  });
  expect(getShopRecentlyViewedItemsCarouselPosition(state)).toBe('bottom');
  expect(getInAppBrowserOriginWhitelist(state)).toEqual(['.*']);
  expect(getShopFeedHeaderDisplayInfo(state)).toEqual([]);
});

test('compares the ids of storefronts as they are', () => {
  const state = withFlags({ 'storefronts-enabled': { ...on, storefronts: [{ storeId: '12' }] } });
  expect(getIsStorefront('12')(state)).toBe(true);
  expect(getIsStorefront(12)(state)).toBe(false);
});
