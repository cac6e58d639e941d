/*
 * Opens the screen that lists a category's in-store stores and keeps the shared store filters in
 * step. These are plain functions that read the state from the store holder when called, so press
 * handlers outside React can use them. A caller that wants a filter changed does so before opening
 * the screen.
 */
import { getIsInStoreCategoryDistanceFilterEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { buildStoresUrl } from '#/core/requests/storeUrls';
import { getStore } from '#/core/state/storeHolder';
import type { RootState } from '#/core/state/types';
import { getNearbyFilter } from '#/features/inStore/locations/getLocationFilter';
import { getSearchPoint } from '#/features/inStore/locations/selectors';
import { toggleFilter } from '#/features/shopping/stores/actions';
import { getActiveStoreFilters } from '#/features/shopping/stores/selectors';
import type { StoreFilter } from '#/features/shopping/stores/types';

const getDistanceQuery = (state: RootState) => {
  // Gives false when the flag is off, and no point when none is known. Both lead to an empty
  // query, so the list is then not limited by distance.
  const point = getIsInStoreCategoryDistanceFilterEnabled(state) && getSearchPoint(state);
  return point ? getNearbyFilter(point).join('&') : '';
};

export const setStoreFilter = (filter: StoreFilter, isOn: boolean) => {
  const store = getStore();
  // The only action at hand is a toggle, so it is sent only when the filter differs from what is
  // wanted. Sent blindly, it would switch off a filter that is already on.
  if (getActiveStoreFilters(store.getState()).includes(filter) !== isOn)
    store.dispatch(toggleFilter(filter));
};

/** Lists those of a category's stores that can be visited. The list is kept under `id`. */
export const openInStoreCategory = (
  category: { id: string; name: string; slug: string },
  screen: { backTitle: string; displayOfferFilter?: boolean },
) => {
  // Read at the press, so the place chosen last is the one that counts.
  const query = getDistanceQuery(getStore().getState());
  const storesUrl = buildStoresUrl(
    `categories/${encodeURIComponent(category.slug)}/stores?${query}`,
  );
  NavigationService.navigate('lumoraCardCategoryScreen', {
    selectedCategory: { type: 'categories', ...category, storesUrl },
    context: 'in-store',
    ...screen,
  });
};
