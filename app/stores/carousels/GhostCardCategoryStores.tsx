/*
 * Shows one category as a header over a double-stacked list of stores. Sponsored stores come from
 * the state, the others from the caller, and both are merged before they reach the list. Offer
 * presses pass through to the caller with the category's name and position added, while a press on
 * the header logs the view and opens the category's screen.
 */
import { memo, useCallback, useMemo } from 'react';
import { View } from 'react-native';

import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { NavigationService } from '../../navigation/NavigationService';
import type { handleOfferPress } from '../../offers/handleOfferPress';
import { CategoryHeader } from '../../sharedComponents/rows/CategoryHeader';
import { useAppSelector } from '../../state/hooks';
import type { OfferPress } from '../cards/types';
import type { CategoryRecord } from '../categories/types';
import { getSponsoredStoresForCategory } from '../selectors';
import type { StoreRecord } from '../types';
import { DoubleStackedStoresList } from './DoubleStackedStoresList';
import { HEADER_STYLE } from './FeedCategoryHeader';
import type { ListAnalytics } from './types';
import { useGhostCardCarouselLogging } from './useGhostCardCarouselLogging';
import { withSponsoredFirst } from './withSponsoredFirst';

interface Props {
  category: CategoryRecord;
  /** Absent until they have arrived. */
  stores?: readonly StoreRecord[];
  onOfferPress: typeof handleOfferPress;
  analytics?: ListAnalytics;
}

export const GhostCardCategoryStores = memo(function GhostCardCategoryStores({
  category,
  stores,
  onOfferPress,
  analytics,
}: Props) {
  const { id, name, position } = category;
  // The selector is made anew only when the category object changes, so a redraw for another
  // reason keeps the same one.
  const sponsored = useAppSelector(
    useMemo(() => getSponsoredStoresForCategory(category), [category]),
  );
  // Stores that have not arrived are passed on as undefined, so the merge has to accept that.
  const merged = useMemo(() => withSponsoredFirst(sponsored, stores), [sponsored, stores]);
  const { onScrollEndDrag } = useGhostCardCarouselLogging(category);
  // Name and position follow the list's own arguments, so their place in the call depends on how
  // many OfferPress has.
  const pressOffer = useCallback<OfferPress>(
    (...press) => onOfferPress(...press, name, position),
    [onOfferPress, name, position],
  );
  // Without analytics the two contexts differ: the event says 'preview', the screen gets
  // 'category-preview'.
  const openCategory = () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_CATEGORY_LIST_VIEW, {
      categoryName: name,
      categoryId: id,
      context: analytics?.context ?? 'preview',
      position,
      pageTitle: analytics?.pageTitle,
    });
    NavigationService.navigate('categoryScreen', {
      selectedCategory: category,
      context: analytics?.context ?? 'category-preview',
      pageTitle: analytics?.pageTitle,
    });
  };
  return (
    <View>
      <CategoryHeader categoryName={name} onPress={openCategory} style={HEADER_STYLE} />
      <DoubleStackedStoresList
        stores={merged}
        categoryName={name}
        analytics={analytics}
        onOfferPress={pressOffer}
        onScrollEndDrag={onScrollEndDrag}
      />
    </View>
  );
});
