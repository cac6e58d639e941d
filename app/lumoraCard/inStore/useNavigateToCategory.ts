/*
 * Opens the screen that lists a category's in-store shops. On a press it reads the store once,
 * makes sure that the in-store filter is on, builds the address with an optional distance limit
 * and navigates.
 */
import { getIsInStoreCategoryDistanceFilterEnabled } from '../../featureFlags/selectors';
import type { InStoreCategoryResource } from '../../locations/answers';
import { getLocationFilter } from '../../locations/getLocationFilter';
import { getSelectedLocation, getUserLocation } from '../../locations/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { buildStoresUrl } from '../../requests/storeUrls';
import { useAppStore } from '../../state/hooks';
import type { RootState } from '../../state/types';
import { toggleFilter } from '../../stores/actions';
import { getActiveStoreFilters } from '../../stores/selectors';

/** In km. */
const SEARCH_RADIUS = 80;

/**
 * The chosen place goes before the consumer's own position. With the flag off or no position it
 * gives an empty text, and the address then ends in "stores?".
 */
const getDistanceQuery = (state: RootState) => {
  const selected = getSelectedLocation(state);
  const { latitude, longitude } = (selected?.latitude ? selected : getUserLocation(state)) ?? {};
  if (!getIsInStoreCategoryDistanceFilterEnabled(state) || !latitude || !longitude) return '';
  return getLocationFilter({ latitude, longitude, searchRadius: SEARCH_RADIUS }).join('&');
};

/** Gives the function that opens a category's stores that can be visited. */
export const useNavigateToCategory = ({ backTitle }: { backTitle: string }) => {
  // Takes the store itself and not selected values: the state is read at the press, so it is
  // current, and changes to it don't render the caller again.
  const store = useAppStore();
  return ({ attributes: { title, slug } }: InStoreCategoryResource) => {
    const state = store.getState();
    // The action toggles, so sending it while the filter is on would turn the filter off.
    if (!getActiveStoreFilters(state).includes('has_in_store')) {
      store.dispatch(toggleFilter('has_in_store'));
    }
    // Encoding keeps a slug within its path segment: "a/b" becomes "a%2Fb".
    const storesUrl = buildStoresUrl(
      `categories/${encodeURIComponent(slug)}/stores?${getDistanceQuery(state)}`,
    );
    NavigationService.navigate('lumoraCardCategoryScreen', {
      selectedCategory: { type: 'categories', name: title, id: title, storesUrl, slug },
      context: 'in-store',
      backTitle,
    });
  };
};
