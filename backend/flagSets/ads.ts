/*
 * Gives signed-in consumers the flags that place ads, and guests none at all. Zones and ad types
 * come from the shared constants in adTypes. The older set adds the order of the shop's header
 * and, in three countries, switches the first slot off; the newest set adds further flags of its
 * own.
 */
import { AD_TYPE, BANNER_UNIT, ZONE } from '../ads/adTypes';
import { findCategory } from '../shop/categories';
import type { FeatureSets } from './types';

/**
 * One zone goes in as a list of one, while several ad types may follow it.
 */
const slot = (zone: number, ...adTypes: number[]) => ({
  ad_zone_ids: [zone],
  ad_types: adTypes,
  ad_count: 5,
});

/**
 * The id goes out as text. The slug has to be one that findCategory knows, since an unknown one
 * gives the text "undefined" and no error.
 */
const sponsored = (slug: string, size: number) => ({ id: String(findCategory(slug)?.id), size });

/** The app's own order of the older list's head has no place for the second slot. */
const HEADER = [
  'CategoryChipsMenu',
  'AdBanner',
  'FirstSixtyDaysQuestCard',
  'ProductCollectionBlock',
  'PinnedCategoriesContainer',
  'AdBanner1',
  'StorefrontEntry',
  'LoyaltyOffersContainer',
  'LoyaltyGPCContainer',
  'LoyaltyGiftCardShopSection',
  'BuilderSection',
].map((name, index) => ({ index, name, isHidden: false }));

/** There the older list shows the shop's own banners in place of the ads at its top. */
const WITHOUT_TOP_ADS = ['NZ', 'IT', 'ES'];

/**
 * For NZ the older record of slot 1 is laid over the shared one, so that enabled becomes false;
 * elsewhere the spread of false adds nothing.
 */
export const ads: FeatureSets = ({ anonymous, country }) =>
  anonymous
    ? {}
    : {
        both: {
          kevel_shop_ad_slot1: slot(ZONE.top, AD_TYPE.banner),
          kevel_shop_ad_slot2: slot(ZONE.spotlight, AD_TYPE.banner),
          kevel_shop_ad_slot4: slot(ZONE.end, AD_TYPE.unit),
          kevel_storefront_ad_slot1: slot(ZONE.storefront, AD_TYPE.banner),
          kevel_shop_spotlight_display: { ad_types: [AD_TYPE.spotlight, AD_TYPE.video] },
          kevel_validate_datetime: true,
          'post-checkout-ads-inn': true,
          'post-checkout-ads-instore': true,
          'admob-ads-banner': { bannerId: BANNER_UNIT },
          'shop-sponsored-category-stores': {
            categories: [sponsored('women', 2), sponsored('home', 1)],
          },
        },
        older: {
          'shop-feed-display-info': { header: HEADER },
          ...(WITHOUT_TOP_ADS.includes(country ?? '') && {
            kevel_shop_ad_slot1: { enabled: false },
          }),
        },
        newest: {
          kevel_shop_ad_slot5: true,
          kevel_shop_spotlight_video: true,
          kevel_ads_relevancy_score: true,
        },
      };
