import { useCallback } from 'react';
import { View } from 'react-native';

import { analyticsEventNames as events } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getSearchBarVersion } from '#/core/featureFlags/fieldSelectors';
import {
  getInAppBrowserEnabled,
  getIsProductsDynamicRenderEnabled,
} from '#/core/featureFlags/selectors';
import { I18n, t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getIsLumoraCardAdded } from '#/features/inStore/lumoraCard/selectors';
import { handleOfferPress } from '#/features/shopping/offers/handleOfferPress';
import { FETCH_STORES_REQUEST, SEARCH_STORES_REQUEST } from '#/features/shopping/stores/actions';
import type { OfferPress } from '#/features/shopping/stores/cards/types';
import { CatalogBackButton } from '#/features/shopping/stores/catalog/CatalogBackButton';
import { StoreCatalog } from '#/features/shopping/stores/catalog/StoreCatalog';
import {
  getStoreSearchError,
  getStoreSearchResults,
  getStoreSearchResultsCount,
} from '#/features/shopping/stores/selectors';
import { IN_STORE_SEARCH_REQUEST, inStoreSearchRequest } from '../actions';
import { SearchFailure } from '../SearchFailure';
import { getSearchVersion, searchQueryEmpty } from '../searchHelpers';
import { getHttpCorrelationId, getSearchQuery } from '../selectors';
import type { SearchContext } from '../types';
import { useSearchPlace } from '../useSearchPlace';
import { ViewedEvent } from '../ViewedEvent';
import { resultCountText } from './resultCountText';
import { SearchGridHeader } from './SearchGridHeader';
import { useNextStoresPage } from './useNextStoresPage';

const REQUESTS = [FETCH_STORES_REQUEST, SEARCH_STORES_REQUEST, IN_STORE_SEARCH_REQUEST];

const getViewFacts = (state: RootState) => ({
  searchTerm: getSearchQuery(state),
  resultsCount: getStoreSearchResultsCount(state),
  httpCorrelationId: getHttpCorrelationId(state),
  isInStoreSetup: getIsLumoraCardAdded(state),
  country: getCountryCode(state),
  searchVersion: getSearchVersion(getSearchBarVersion(state)),
});

/** The stores that the in-store search found. */
export const SearchGridContainer = ({ context }: { context?: SearchContext }) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const stores = useAppSelector(getStoreSearchResults);
  const hasFailed = useAppSelector(getStoreSearchError);
  const searchQuery = useAppSelector(getSearchQuery);
  const hasInAppBrowser = useAppSelector(getInAppBrowserEnabled);
  const isInStore = context === 'in-store';
  useSearchPlace(isInStore ? 'in-store' : 'shop');
  const hasOwnHeader = useAppSelector(getIsProductsDynamicRenderEnabled) && isInStore;
  const isLoading = useIsLoading(REQUESTS);
  const fetchNextPage = useNextStoresPage();
  const title = isLoading ? t('search.searching') : resultCountText(stores.length);

  // Each card would be drawn again with a new one.
  const pressOffer = useCallback<OfferPress>(
    store => handleOfferPress(store, context, hasInAppBrowser),
    [context, hasInAppBrowser],
  );

  const searchAgain = () => {
    // A press on a tab clears the query, and a search for nothing gets no outcome.
    if (searchQueryEmpty(searchQuery)) return;
    dispatch(inStoreSearchRequest({ applyFilters: true, context }));
  };
  const logClick = (name: string) =>
    amplitudeClient.logEventWithProps(name, {
      context,
      searchTerm: searchQuery,
      resultsCount: stores.length,
    });
  const openMap = () => {
    NavigationService.navigate('storeLocationsModal', { searchQuery });
    logClick(events.SHOPDIRECTORY_SEARCH_IN_STORE_MAP_FILTER_CLICK);
  };
  const openFilters = () => {
    NavigationService.navigate('categoryScreenFiltersModal', {
      type: 'stores',
      context,
      onSubmit: searchAgain,
    });
    logClick(events.SHOPDIRECTORY_SEARCH_STORE_FILTER_CLICK);
  };

  if (hasFailed && !isLoading && stores.length === 0) {
    return (
      <View style={[s.flx_i, s.bg_white]}>
        <CatalogBackButton text={t('search.search')} onPress={goBack} />
        <SearchFailure onRetry={searchAgain} style={s.mt3} />
      </View>
    );
  }
  return (
    <View style={[s.flx_i, s.bg_white]}>
      {isLoading ? null : (
        <ViewedEvent
          name={events.SHOPDIRECTORY_SEARCH_RESULTS_VIEW}
          watch={state => Object.values(getViewFacts(state))}
          describe={state => ({ context, locale: I18n.currentLocale(), ...getViewFacts(state) })}
        />
      )}
      {hasOwnHeader ? (
        <SearchGridHeader title={title} onBack={goBack} onMap={openMap} onFilters={openFilters} />
      ) : null}
      <StoreCatalog
        stores={stores}
        mapModalProps={{ searchQuery }}
        backTitle={t('search.search')}
        titleText={title}
        isFetchingInitially={isLoading}
        fetchNextPage={fetchNextPage}
        onOfferPress={pressOffer}
        onFilterChange={searchAgain}
        displayStoreListControls
        type={isInStore ? 'in-store' : 'default'}
        context="search"
        backAction={goBack}
        productsOnBrowseEnabled={false}
      />
    </View>
  );
};
