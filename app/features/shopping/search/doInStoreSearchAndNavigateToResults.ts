import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import type { FeatureFlagRecord } from '#/core/featureFlags/types';
import { I18n } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { AppAction } from '#/core/state/actions';
import { inStoreSearchRequest, saveRecentSearch, trackSuccessfulSearch } from './actions';
import { getSearchVersion, isNewSearch, searchQueryEmpty } from './searchHelpers';
import type { SearchContext } from './types';

interface Submission {
  dispatch: (action: AppAction) => unknown;
  searchQuery: string;
  previousSearch?: string | null;
  searchBarVersion?: FeatureFlagRecord;
  countryCode: string;
  /** Whether the consumer has added the service's own card. */
  isInStoreSetup?: boolean;
  totalSearchResults?: number | null;
  context: SearchContext;
  httpCorrelationId: string;
}

export const doInStoreSearchAndNavigateToResults = ({
  dispatch,
  searchQuery,
  previousSearch,
  searchBarVersion,
  countryCode,
  isInStoreSetup,
  totalSearchResults,
  context,
  httpCorrelationId,
}: Submission) => {
  if (searchQueryEmpty(searchQuery)) return;
  amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_SEARCH_BAR_CLICK, {
    context,
    searchTerm: searchQuery,
    httpCorrelationId,
    resultsCount: totalSearchResults,
    locale: I18n.currentLocale(),
    isInStoreSetup,
    country: countryCode,
    searchVersion: getSearchVersion(searchBarVersion),
  });
  dispatch(saveRecentSearch());
  if (isNewSearch(searchQuery, previousSearch)) {
    dispatch(trackSuccessfulSearch(searchQuery, httpCorrelationId));
  }
  dispatch(inStoreSearchRequest({ showSpinner: true, context }));
  NavigationService.navigate('shopModalStack', {
    screen: 'searchGridContainerModal',
    params: { searchQuery, context, tabBarVisible: context !== 'in-store' },
  });
};
