import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { LMErrorBoundary } from '#/core/sharedComponents/containers/LMErrorBoundary';
import { s, sizes } from '#/core/styles/tachyons';
import { LoyaltyGPCContainer } from '#/features/rewards/loyalty/challenges/LoyaltyGPCContainer';
import { LoyaltyGiftCardShopSection } from '#/features/rewards/loyalty/giftCards/LoyaltyGiftCardShopSection';
import { LoyaltyOffersContainer } from '#/features/rewards/loyalty/offers/LoyaltyOffersContainer';
import { FirstSixtyDaysCard } from '#/features/rewards/loyalty/quest/FirstSixtyDaysCard';
import { PromoEventsContainer } from '#/features/rewards/promoEvents/components/PromoEventsContainer';
import { HOME } from '#/features/rewards/promoEvents/selectors';
import { AdmobBanner } from '#/features/shopping/ads/banners/AdmobBanner';
import { AdEventContainer } from '#/features/shopping/ads/components/AdEventContainer';
import { AdEventsBySlot } from '#/features/shopping/ads/components/AdEventsBySlot';
import { AdUnit } from '#/features/shopping/ads/components/AdUnit';
import { ADS_SHOP_AD_SLOT1, ADS_SHOP_AD_SLOT2 } from '#/features/shopping/ads/constants';
import { logAdmobClickEvent } from '#/features/shopping/ads/tracking';
import { RecommendedStoresCarousel } from '#/features/shopping/content/blocks/RecommendedStoresCarousel';
import { BuilderSection } from '#/features/shopping/content/components/BuilderSection';
import { MOBILE_SECTION_MODEL } from '#/features/shopping/content/constants';
import { ProductCollectionBlock } from '#/features/shopping/products/collections/ProductCollectionBlock';
import { GHOST_CARD_CATEGORY_SLUG } from '#/features/shopping/singleUseCard/constants';
import { StorefrontEntryContainer } from '#/features/shopping/storefronts/entry/StorefrontEntryContainer';
import { CategoryStoresCarousel } from '#/features/shopping/stores/carousels/CategoryStoresCarousel';
import { DoubleStackStoresCarousel } from '#/features/shopping/stores/carousels/DoubleStackStoresCarousel';
import { ProductCollectionBlockCarousel } from '#/features/shopping/stores/carousels/ProductCollectionBlockCarousel';
import { WhatIsLumora } from '#/features/shopping/stores/carousels/WhatIsLumora';
import { type FeedType, GUEST_FEED } from '../constants';
import type { FeedAnalytics, FeedCategory, FeedEntry, FeedItem } from '../types';
import { CategoryChipsMenu } from './CategoryChipsMenu';

export interface FeedSectionProps {
  feedItem: FeedEntry;
  index: number;
  analytics: FeedAnalytics;
  feedType: FeedType;
  isGhostCardCarouselRedesignEnabled: boolean;
  isShopFeedAdUnitEnabled: boolean;
  isShopFeedAPIProductCollectionEnabled: boolean;
}

type Generate = (item: FeedItem, props: FeedSectionProps) => ReactNode;

const educationTile: ViewStyle = { marginTop: 1.4 * sizes.mt3 };

const storeRow = (
  category: FeedCategory | undefined,
  { analytics, index }: FeedSectionProps,
  stacksGhostCardStores = false,
) => {
  if (!category) return null;
  const isStacked = stacksGhostCardStores && category.slug === GHOST_CARD_CATEGORY_SLUG;
  const Row = isStacked ? DoubleStackStoresCarousel : CategoryStoresCarousel;
  const place = { listPosition: index, categoryId: category.id, categoryName: category.name };
  return <Row categoryStores={category} analytics={{ ...analytics, ...place }} />;
};

const generateAuthComponent: Generate = (item, props) => {
  const hasAdUnits = props.isShopFeedAdUnitEnabled;
  switch (item.component) {
    case 'CategoryStoresCarousel':
      return storeRow(item.data?.category, props, props.isGhostCardCarouselRedesignEnabled);
    case 'CategoryChipsMenu':
      return <CategoryChipsMenu />;
    case 'FirstSixtyDaysQuestCard':
      return <FirstSixtyDaysCard />;
    case 'LoyaltyOffersContainer':
      return <LoyaltyOffersContainer />;
    case 'LoyaltyGPCContainer':
      return <LoyaltyGPCContainer screenContext="shopTab" />;
    case 'LoyaltyGiftCardShopSection':
      return <LoyaltyGiftCardShopSection />;
    case 'ProductCollectionBlock':
      return props.isShopFeedAPIProductCollectionEnabled ? null : (
        <ProductCollectionBlock context="Shop Page" />
      );
    case 'ProductCollectionCarousel':
      return props.isShopFeedAPIProductCollectionEnabled ? (
        <ProductCollectionBlockCarousel
          context="Shop Page"
          productCollection={item.data?.productCollection}
        />
      ) : null;
    case 'PromoEvents':
      return <PromoEventsContainer categoryId={HOME} style={s.mt3} />;
    case 'AdBanner':
      return hasAdUnits ? null : (
        <AdEventContainer slotName={ADS_SHOP_AD_SLOT1} style={s.mv3} marginHorizontal={sizes.mh0} />
      );
    case 'AdBanner1':
      return hasAdUnits ? null : <AdEventsBySlot slotName={ADS_SHOP_AD_SLOT2} />;
    case 'AdUnit':
      return hasAdUnits && item.data ? (
        <AdUnit
          slotName={item.data.divName}
          lazyLoading={item.data.lazyLoading}
          style={s.mv3}
          marginHorizontal={sizes.mh0}
        />
      ) : null;
    case 'StorefrontEntry':
      return <StorefrontEntryContainer />;
    case 'BuilderSection':
      return <BuilderSection model={MOBILE_SECTION_MODEL} item={item.data?.index} />;
    case 'RecommendedStores':
      return (
        <View style={s.mt3}>
          <RecommendedStoresCarousel analytics={props.analytics} />
        </View>
      );
    case 'AdmobBanner':
      return <AdmobBanner onPress={() => logAdmobClickEvent()} />;
    default:
      return null;
  }
};

const generateComponent: Generate = (item, props) => {
  switch (item.component) {
    case 'CategoryStoresCarousel':
      return storeRow(item.data?.category, props);
    case 'WhatIsLumora':
      return (
        <WhatIsLumora
          analytics={{ ...props.analytics, listPosition: props.index }}
          style={educationTile}
        />
      );
    default:
      return null;
  }
};

const Section = (props: FeedSectionProps) => {
  const generate = props.feedType === GUEST_FEED ? generateComponent : generateAuthComponent;
  return props.feedItem ? generate(props.feedItem, props) : null;
};

/** A section that fails leaves an empty row. */
export const feedComponentsFactory = (props: FeedSectionProps) => (
  <View key={props.index}>
    <LMErrorBoundary fallback={null}>
      <Section {...props} />
    </LMErrorBoundary>
  </View>
);
