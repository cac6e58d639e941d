import type { ReactElement } from 'react';
import { View } from 'react-native';

import type { ShopFeedHeaderSection } from '#/core/constants/feed';
import {
  getGhostCardCarouselRedesignEnabled,
  getIsStoreFrontEntryEnabled,
  getShopAdsSlot1Enabled,
  getShopAdsSlot2Enabled,
} from '#/core/featureFlags/selectors';
import { LMErrorBoundary } from '#/core/sharedComponents/containers/LMErrorBoundary';
import type { RootState } from '#/core/state/types';
import { s, sizes } from '#/core/styles/tachyons';
import { LoyaltyGPCContainer } from '#/features/rewards/loyalty/challenges/LoyaltyGPCContainer';
import { LoyaltyGiftCardShopSection } from '#/features/rewards/loyalty/giftCards/LoyaltyGiftCardShopSection';
import { LoyaltyOffersContainer } from '#/features/rewards/loyalty/offers/LoyaltyOffersContainer';
import { FirstSixtyDaysCard } from '#/features/rewards/loyalty/quest/FirstSixtyDaysCard';
import { PromoEventsContainer } from '#/features/rewards/promoEvents/components/PromoEventsContainer';
import { HOME } from '#/features/rewards/promoEvents/selectors';
import { AdEventContainer } from '#/features/shopping/ads/components/AdEventContainer';
import { AdEventsBySlot } from '#/features/shopping/ads/components/AdEventsBySlot';
import { ADS_SHOP_AD_SLOT1, ADS_SHOP_AD_SLOT2 } from '#/features/shopping/ads/constants';
import { BuilderSection } from '#/features/shopping/content/components/BuilderSection';
import { MOBILE_SECTION_MODEL } from '#/features/shopping/content/constants';
import { ProductCollectionBlock } from '#/features/shopping/products/collections/ProductCollectionBlock';
import { StorefrontEntryContainer } from '#/features/shopping/storefronts/entry/StorefrontEntryContainer';
import { CategoryChipsMenu } from '../components/CategoryChipsMenu';
import { GhostCardCategoryContainer, PinnedCategoriesContainer } from './CategoryRows';

export const getHeaderFlags = (state: RootState) => ({
  isShopAdSlot1Enabled: getShopAdsSlot1Enabled(state),
  isShopAdSlot2Enabled: getShopAdsSlot2Enabled(state),
  isStorefrontEntryEnabled: getIsStoreFrontEntryEnabled(state),
  isGhostCardCarouselRedesignEnabled: getGhostCardCarouselRedesignEnabled(state),
});

type HeaderFlags = ReturnType<typeof getHeaderFlags>;

const drawSection = (name: string, flags: HeaderFlags): ReactElement | null => {
  switch (name) {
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
      return <ProductCollectionBlock context="Shop Page" />;
    case 'AdBanner':
      return flags.isShopAdSlot1Enabled ? (
        <AdEventContainer slotName={ADS_SHOP_AD_SLOT1} style={s.mv3} marginHorizontal={sizes.mh0} />
      ) : (
        <PromoEventsContainer categoryId={HOME} style={s.mt3} />
      );
    case 'AdBanner1':
      return flags.isShopAdSlot2Enabled ? <AdEventsBySlot slotName={ADS_SHOP_AD_SLOT2} /> : null;
    case 'DoubleStackGhostCardCarousel':
      return flags.isGhostCardCarouselRedesignEnabled ? <GhostCardCategoryContainer /> : null;
    case 'PinnedCategoriesContainer':
      return <PinnedCategoriesContainer />;
    case 'StorefrontEntry':
      return flags.isStorefrontEntryEnabled ? <StorefrontEntryContainer /> : null;
    case 'BuilderSection':
      return <BuilderSection model={MOBILE_SECTION_MODEL} />;
    default:
      return null;
  }
};

/** The section under its name as key, or nothing. A box of its own keeps it from taking its neighbours' height. */
export const headerComponentsFactory = (
  { name, isHidden }: ShopFeedHeaderSection,
  flags: HeaderFlags,
) => {
  const section = isHidden ? null : drawSection(name, flags);
  return (
    section && (
      <LMErrorBoundary key={name} fallback={null}>
        <View>{section}</View>
      </LMErrorBoundary>
    )
  );
};
