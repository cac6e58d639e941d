import { getSearchBarVersion } from '../../featureFlags/fieldSelectors';
import { getIsLumoraCardAdded } from '../../lumoraCard/selectors';
import { getCountryCode } from '../../requests/context';
import type { AppAction } from '../../state/actions';
import type { RootState } from '../../state/types';
import { getTotalSearchResults } from '../../stores/selectors';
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
