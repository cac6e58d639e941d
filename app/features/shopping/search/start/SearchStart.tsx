import { memo } from 'react';

import { getShopRecentlyViewedItemsCarouselPosition } from '#/core/featureFlags/fieldSelectors';
import { useAppSelector } from '#/core/state/hooks';
import { RecentlyViewedShopItemsCarousel } from '#/features/shopping/products/catalog/RecentlyViewedShopItemsCarousel';
import { InStoreSearchServicesCategories } from '../inStore/InStoreSearchServicesCategories';
import { ScrollViewContainer } from '../ScrollViewContainer';
import type { SearchPlace } from '../types';
import { SearchHistory } from './SearchHistory';
import { TrendingQuerySugggestionsContainer } from './TrendingQuerySugggestionsContainer';

interface Props {
  context: SearchPlace;
  isUnderSearchRow: boolean;
}

/** What helps to start a search. */
export const SearchStart = memo(function SearchStart({ context, isUnderSearchRow }: Props) {
  const recentlyViewedCarouselPosition = useAppSelector(getShopRecentlyViewedItemsCarouselPosition);
  const carouselAt = (position: typeof recentlyViewedCarouselPosition) =>
    position === recentlyViewedCarouselPosition ? (
      <RecentlyViewedShopItemsCarousel context={context} />
    ) : null;
  return (
    <ScrollViewContainer includeSearchContentOffset={isUnderSearchRow}>
      {carouselAt('top')}
      <SearchHistory context={context} />
      {context === 'in-store' ? <InStoreSearchServicesCategories /> : null}
      {carouselAt('middle')}
      <TrendingQuerySugggestionsContainer context={context} />
      {carouselAt('bottom')}
    </ScrollViewContainer>
  );
});
