/*
 * Draws one carousel of nearby stores under a header that leads to the full list. Locations
 * without a known store are dropped first, and a carousel left with none draws nothing. Pressing
 * the header logs the view, brings the shared offer filter in line with the carousel and then
 * opens the category screen. The handlers that need no props stand outside the component, so they
 * keep their identity between renders.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import {
  IN_STORE_UNIQUE_CATEGORY_SLUG,
  RECOMMENDED_IN_STORE_CATEGORY_ID,
  RECOMMENDED_IN_STORE_CATEGORY_SLUG,
} from '#/core/config/shopDirectory';
import { t } from '#/core/i18n/I18n';
import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { sizes } from '#/core/styles/tachyons';
import type { InStoreCarousel } from '#/features/inStore/locations/types';
import { handleOfferPress } from '#/features/shopping/offers/handleOfferPress';
import type { OfferPress } from '#/features/shopping/stores/cards/types';
import { HEADER_STYLE } from '#/features/shopping/stores/carousels/FeedCategoryHeader';
import { HorizontalStoresList } from '#/features/shopping/stores/carousels/HorizontalStoresList';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { openInStoreCategory, setStoreFilter } from '../openInStoreCategory';
import { UniqueCarouselNewBadge } from './UniqueCarouselNewBadge';

/**
 * Collection keys join a slug and a suffix with a bar, so the slug alone would not match here.
 */
const UNIQUE_CAROUSEL_KEY = `${IN_STORE_UNIQUE_CATEGORY_SLUG}|unique`;

const onViewAllPress = ({ title, categorySlug: slug, includeOffer }: InStoreCarousel) => {
  amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_CATEGORY_LIST_VIEW, {
    categoryName: title,
    context: 'in-store',
  });
  // Set before the screen opens, so that its list starts with the right filter. An offer filter
  // left on from elsewhere is switched off for a carousel that does not include offers.
  setStoreFilter('has_offer', includeOffer);
  // The recommended category has a fixed id of its own. Others go by their title, as in
  // useNavigateToCategory.
  const id = slug === RECOMMENDED_IN_STORE_CATEGORY_SLUG ? RECOMMENDED_IN_STORE_CATEGORY_ID : title;
  // The offer filter is hidden when the carousel is itself about offers, since it is then already
  // on.
  openInStoreCategory(
    { id, name: title, slug },
    { displayOfferFilter: !includeOffer, backTitle: t('tabBar.inStore') },
  );
};

const onOfferPress: OfferPress = (store, _context, inAppBrowserEnabled) =>
  handleOfferPress(store, 'in-store', inAppBrowserEnabled);

/**
 * One store can appear with several locations, so the location's id comes first. The store's own
 * id would give such cards the same key.
 */
const keyExtractor = ({ id, location }: StoreRecord) => location?.id ?? id;

/** A location whose store the directory didn't send has no card. */
const isKnownStore = (store: InStoreCarousel['stores'][number]): store is StoreRecord =>
  store.id !== undefined;

export const NearbyCarousel = memo(function NearbyCarousel({
  carousel,
}: {
  carousel: InStoreCarousel;
}) {
  const { collectionKey, title } = carousel;
  // Filtering makes a new array, so it is kept until the carousel's stores change and the list
  // below gets a stable prop.
  const stores = useMemo(() => carousel.stores.filter(isKnownStore), [carousel.stores]);
  if (stores.length === 0) return null;
  return (
    <View testID={`nearbyCarousel-${collectionKey}`}>
      <CategoryHeader
        badge={collectionKey === UNIQUE_CAROUSEL_KEY ? <UniqueCarouselNewBadge /> : undefined}
        categoryName={title}
        fontSize={sizes.f4}
        onPress={() => onViewAllPress(carousel)}
        style={HEADER_STYLE}
      />
      <HorizontalStoresList
        categoryName={collectionKey}
        keyExtractor={keyExtractor}
        onOfferPress={onOfferPress}
        stores={stores}
        type="in-store"
      />
    </View>
  );
});
