export const ALL_RECENTLY_VIEWED_CAROUSEL_POSITIONS = ['top', 'middle', 'bottom'] as const;

export type RecentlyViewedCarouselPosition =
  (typeof ALL_RECENTLY_VIEWED_CAROUSEL_POSITIONS)[number];

/** A section at the head of the shop's home feed. `headerComponentsFactory` draws it by its name. */
export interface ShopFeedHeaderSection {
  index: number;
  name: string;
  isHidden: boolean;
}

export const DEFAULT_SHOP_FEED_HEADER_ORDER: ShopFeedHeaderSection[] = [
  'CategoryChipsMenu',
  'AdBanner',
  'FirstSixtyDaysQuestCard',
  'ProductCollectionBlock',
  'PinnedCategoriesContainer',
  'LoyaltyOffersContainer',
  'LoyaltyGPCContainer',
  'LoyaltyGiftCardShopSection',
  'BuilderSection',
].map((name, index) => ({ index, name, isHidden: false }));
