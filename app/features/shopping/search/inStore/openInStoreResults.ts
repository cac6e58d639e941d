import { getSearchBarVersion } from '#/core/featureFlags/fieldSelectors';
import { getCountryCode } from '#/core/requests/context';
import type { AppAction } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import { getIsLumoraCardAdded } from '#/features/inStore/lumoraCard/selectors';
import { getTotalSearchResults } from '#/features/shopping/stores/selectors';
import { doInStoreSearchAndNavigateToResults } from '../doInStoreSearchAndNavigateToResults';
import { getHttpCorrelationId } from '../selectors';

/** Runs the in-store search with what the state says about it. */
export const openInStoreResults = (
  dispatch: (action: AppAction) => unknown,
  state: RootState,
  searchQuery: string,
  previousSearch?: string,
) =>
  doInStoreSearchAndNavigateToResults({
    dispatch,
    searchQuery,
    previousSearch,
    searchBarVersion: getSearchBarVersion(state),
    countryCode: getCountryCode(),
    isInStoreSetup: getIsLumoraCardAdded(state),
    totalSearchResults: getTotalSearchResults(state),
    context: 'in-store',
    httpCorrelationId: getHttpCorrelationId(state),
  });
