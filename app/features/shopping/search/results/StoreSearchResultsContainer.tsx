import { withProfiler } from '#/core/analytics/withProfiler';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { searchStoresPaginate } from '#/features/shopping/stores/actions';
import {
  getIsFetchingPagination,
  getIsFetchingStoreSearch,
  getStoreSearchError,
  getStoreSearchResults,
} from '#/features/shopping/stores/selectors';
import type { SearchPlace } from '../types';
import { ResultsGrid } from './ResultsGrid';
import { useNextStoresPage } from './useNextStoresPage';

const StoreSearchResults = () => {
  const dispatch = useAppDispatch();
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
      retryPage={() => dispatch(searchStoresPaginate())}
      whenEmpty={<LMText I18nId="stores.grid.noResults" style={[s.f5, s.mh3]} />}
    />
  );
};

export const StoreSearchResultsContainer = withProfiler<{ context?: SearchPlace }>(
  StoreSearchResults,
  'StoreSearchResultsContainer',
);
