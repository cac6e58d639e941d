/*
 * Turns the section entries of the shop feed's header into elements. The flags are gathered from
 * the state in one place and handed over as a plain object, so the drawing functions use no hooks
 * and can be called from a loop. The factory skips hidden entries, gets the element for a name
 * from the switch and wraps it in an error boundary, so that a section that throws while it
 * renders disappears without taking the others along.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { AdEventContainer } from '../../ads/components/AdEventContainer';
import { AdEventsBySlot } from '../../ads/components/AdEventsBySlot';
import { ADS_SHOP_AD_SLOT1, ADS_SHOP_AD_SLOT2 } from '../../ads/constants';
import type { ShopFeedHeaderSection } from '../../constants/feed';
import { BuilderSection } from '../../content/components/BuilderSection';
import { MOBILE_SECTION_MODEL } from '../../content/constants';
import {
  getGhostCardCarouselRedesignEnabled,
  getIsStoreFrontEntryEnabled,
  getShopAdsSlot1Enabled,
  getShopAdsSlot2Enabled,
} from '../../featureFlags/selectors';
import { LoyaltyGPCContainer } from '../../loyalty/challenges/LoyaltyGPCContainer';
import { LoyaltyGiftCardShopSection } from '../../loyalty/giftCards/LoyaltyGiftCardShopSection';
import { LoyaltyOffersContainer } from '../../loyalty/offers/LoyaltyOffersContainer';
import { FirstSixtyDaysCard } from '../../loyalty/quest/FirstSixtyDaysCard';
import { ProductCollectionBlock } from '../../products/collections/ProductCollectionBlock';
import { PromoEventsContainer } from '../../promoEvents/components/PromoEventsContainer';
import { HOME } from '../../promoEvents/selectors';
import { LMErrorBoundary } from '../../sharedComponents/containers/LMErrorBoundary';
import type { RootState } from '../../state/types';
import { StorefrontEntryContainer } from '../../storefronts/entry/StorefrontEntryContainer';
import { s, sizes } from '../../styles/tachyons';
import { CategoryChipsMenu } from '../components/CategoryChipsMenu';
import { GhostCardCategoryContainer, PinnedCategoriesContainer } from './CategoryRows';

/**
 * Builds a new object on each call. A caller that compares results by reference sees a change each
 * time, even when all four flags are the same.
 */
export const getHeaderFlags = (state: RootState) => ({
  isShopAdSlot1Enabled: getShopAdsSlot1Enabled(state),
  isShopAdSlot2Enabled: getShopAdsSlot2Enabled(state),
  isStorefrontEntryEnabled: getIsStoreFrontEntryEnabled(state),
  isGhostCardCarouselRedesignEnabled: getGhostCardCarouselRedesignEnabled(state),
});

/**
 * Derived from the selector, so a flag that is added there reaches drawSection without a second
 * declaration.
 */
type HeaderFlags = ReturnType<typeof getHeaderFlags>;

/**
 * Names are matched exactly, case included. Null means that there is nothing to draw, which lets
 * the factory leave out the wrapper as well.
 */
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
      // This case gives an element either way: with the flag off, the promo events for HOME take
      // the place of the ad. The other cases with a flag give null instead.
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
    // A name without a case is skipped and not treated as an error, so one unknown entry does not
    // stop the rest of the header.
    default:
      return null;
  }
};

/** The section under its name as key, or nothing. A box of its own keeps it from taking its neighbours' height. */
export const headerComponentsFactory = (
  { name, isHidden }: ShopFeedHeaderSection,
  flags: HeaderFlags,
) => {
  // Only the element is checked, not what it renders: a component that draws nothing still gets
  // its boundary and an empty View. As the name becomes the key, it has to be unique among the
  // sections of one list.
  const section = isHidden ? null : drawSection(name, flags);
  return (
    section && (
      <LMErrorBoundary key={name} fallback={null}>
        <View>{section}</View>
      </LMErrorBoundary>
    )
  );
};
