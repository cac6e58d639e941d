import { Keyboard, View } from 'react-native';

import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { getSearchBarVersion } from '../../featureFlags/fieldSelectors';
import { isAndroid } from '../../helpers/platform';
import { t } from '../../i18n/I18n';
import { NavigationService } from '../../navigation/NavigationService';
import { useAppSelector, useAppStore } from '../../state/hooks';
import { searchStoresPaginate } from '../../stores/actions';
import {
  getIsFetchingPagination,
  getStoreSearchAutocompleteResults,
  getStoreSearchLinksNext,
  getTotalSearchResults,
} from '../../stores/selectors';
import type { StoreRecord } from '../../stores/types';
import { s } from '../../styles/tachyons';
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
