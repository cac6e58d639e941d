import { View } from 'react-native';

import { withProfiler } from '#/core/analytics/withProfiler';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import {
  searchProductsPaginate,
  searchProductsRequest,
} from '#/features/shopping/products/actions';
import { NoMatchesFound } from '#/features/shopping/products/catalog/NoMatchesFound';
import {
  getActiveProductSearchFilters,
  getIsFetchingProductSearch,
  getIsFetchingProductSearchPagination,
  getProductSearchError,
  getProductSearchOffset,
  getProductSearchResults,
} from '#/features/shopping/products/selectors';
import { clearFilters } from '#/features/shopping/stores/actions';
import {
  getProductCount,
  getProductCountWithSponsored,
  getSponsoredAndOrganicProductSearchResults,
  getSponsoredProductSearchResults,
} from '../sponsored/productSelectors';
import { sponsoredProductsViewed } from '../sponsored/sponsoredProductsViewed';
import type { SearchPlace } from '../types';
import { ViewedEvent } from '../ViewedEvent';
import { ResultsGrid } from './ResultsGrid';

/** The ads know nothing of the filters. */
const getShownProducts = (state: RootState) =>
  Object.values(getActiveProductSearchFilters(state)).some(value => value !== undefined)
    ? getProductSearchResults(state)
    : getSponsoredAndOrganicProductSearchResults(state);

const getCanPage = (state: RootState) =>
  !getProductSearchError(state) &&
  !getIsFetchingProductSearchPagination(state) &&
  getProductCount(state) > getProductSearchOffset(state);

const ProductSearchResults = ({ context }: { context?: SearchPlace }) => {
  const store = useAppStore();
  const { dispatch } = store;
  const products = useAppSelector(getShownProducts);
  const count = useAppSelector(getProductCountWithSponsored);
  const loading = useAppSelector(getIsFetchingProductSearch);
  const isPaging = useAppSelector(getIsFetchingProductSearchPagination);
  const hasFailed = useAppSelector(getProductSearchError);

  const fetchNextPage = () => {
    if (getCanPage(store.getState())) dispatch(searchProductsPaginate());
  };
  const searchUnfiltered = () => {
    dispatch(clearFilters());
    dispatch(searchProductsRequest({ applyFilters: false, isInStore: context === 'in-store' }));
  };

  const noMatches = (
    <View style={[s.flx_i, s.jcc, s.ph3, s.pb4]}>
      <NoMatchesFound i18nId="products.grid.noMatchesExpandInstructions" />
      <LMButton
        semiRounded
        type="primary-dark"
        I18nId="categories.filters.clearFilters"
        onPress={searchUnfiltered}
      />
    </View>
  );
  return (
    <>
      <ViewedEvent
        {...sponsoredProductsViewed('productResultPage')}
        watch={getSponsoredProductSearchResults}
      />
      <ResultsGrid
        titleId="categories.products"
        categoryName="product-results"
        shopItems={products}
        count={count}
        loading={loading}
        isPaging={isPaging}
        hasFailed={hasFailed}
        onEndReached={fetchNextPage}
        retryPage={() => dispatch(searchProductsPaginate())}
        whenEmpty={noMatches}
      />
    </>
  );
};

export const ProductSearchResultsContainer = withProfiler(
  ProductSearchResults,
  'ProductSearchResultsContainer',
);
