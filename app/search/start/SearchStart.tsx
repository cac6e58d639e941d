import { memo } from 'react';

import { getShopRecentlyViewedItemsCarouselPosition } from '../../featureFlags/fieldSelectors';
import { RecentlyViewedShopItemsCarousel } from '../../products/catalog/RecentlyViewedShopItemsCarousel';
import { useAppSelector } from '../../state/hooks';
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
  const position = useAppSelector(getShopRecentlyViewedItemsCarouselPosition);
  const carousel = <RecentlyViewedShopItemsCarousel context={context} />;
  return (
    <ScrollViewContainer includeSearchContentOffset={isUnderSearchRow}>
      {position === 'top' ? carousel : null}
      <SearchHistory context={context} />
      {context === 'in-store' ? <InStoreSearchServicesCategories /> : null}
      {position === 'middle' ? carousel : null}
      <TrendingQuerySugggestionsContainer context={context} />
      {position === 'bottom' ? carousel : null}
    </ScrollViewContainer>
  );
});
