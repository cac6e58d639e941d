import { withProfiler } from '../../analytics/withProfiler';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import {
  getIsFetchingPagination,
  getIsFetchingStoreSearch,
  getStoreSearchError,
  getStoreSearchResults,
} from '../../stores/selectors';
import { s } from '../../styles/tachyons';
import type { SearchPlace } from '../types';
import { ResultsGrid } from './ResultsGrid';
import { useNextStoresPage } from './useNextStoresPage';

const StoreSearchResults = () => {
  const stores = useAppSelector(getStoreSearchResults);
  const loading = useAppSelector(getIsFetchingStoreSearch);
  const isPaging = useAppSelector(getIsFetchingPagination);
  const hasFailed = useAppSelector(getStoreSearchError);
  const fetchNextPage = useNextStoresPage();
  return (
    <ResultsGrid
      titleId="categories.stores"
      categoryName="store-results"
      shopItems={stores}
      count={stores.length}
      loading={loading}
      isPaging={isPaging}
      hasFailed={hasFailed}
      onEndReached={fetchNextPage}
      whenEmpty={<LMText I18nId="stores.grid.noResults" style={[s.f5, s.mh3]} />}
    />
  );
};

export const StoreSearchResultsContainer = withProfiler<{ context?: SearchPlace }>(
  StoreSearchResults,
  'StoreSearchResultsContainer',
);
