import { Keyboard, View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getSearchBarVersion } from '#/core/featureFlags/fieldSelectors';
import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { searchStoresPaginate } from '#/features/shopping/stores/actions';
import {
  getIsFetchingPagination,
  getStoreSearchAutocompleteResults,
  getStoreSearchLinksNext,
  getTotalSearchResults,
} from '#/features/shopping/stores/selectors';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { saveRecentSearch, trackSuccessfulSearch } from '../actions';
import { ScrollViewContainer } from '../ScrollViewContainer';
import { getSearchVersion } from '../searchHelpers';
import { getCurrentSearch } from '../selectors';
import { highlightSearchResults } from './highlightSearchResults';
import { InStoreSearchSuggestionContainer } from './InStoreSearchSuggestionContainer';

const context = 'in-store';

export const InStoreMatches = ({ paddingBottom }: { paddingBottom: number }) => {
  const store = useAppStore();
  const { dispatch } = store;
  const storeSearchAutocompleteResults = useAppSelector(getStoreSearchAutocompleteResults);
  const nextPage = useAppSelector(getStoreSearchLinksNext);
  const isFetchingPagination = useAppSelector(getIsFetchingPagination);

  const openStore = (selectedStore: StoreRecord) => {
    const state = store.getState();
    const { query, httpCorrelationId } = getCurrentSearch(state);
    amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_SEARCH_TERM_CLICK, {
      context,
      searchTerm: query,
      httpCorrelationId,
      resultsCount: getTotalSearchResults(state),
      searchVersion: getSearchVersion(getSearchBarVersion(state)),
    });
    NavigationService.navigate('shopModalStack', {
      screen: 'storeDetailModal',
      params: { selectedStore, context, backTitle: t('search.search') },
    });
    dispatch(saveRecentSearch());
    dispatch(trackSuccessfulSearch(query, httpCorrelationId));
    if (isAndroid) Keyboard.dismiss();
  };

  return (
    <ScrollViewContainer paddingBottom={paddingBottom}>
      <View style={s.mh3}>
        <InStoreSearchSuggestionContainer
          searchAutocompleteResults={storeSearchAutocompleteResults}
          storeSearchLinksNext={nextPage}
          isFetchingPagination={isFetchingPagination}
          searchStoresPaginate={() => dispatch(searchStoresPaginate())}
          onResultPressed={openStore}
          highlightSearchResults={highlightSearchResults}
        />
      </View>
    </ScrollViewContainer>
  );
};
