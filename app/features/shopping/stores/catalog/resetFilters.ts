import type { AppAction } from '#/core/state/actions';
import { clearFilters, toggleFilter } from '../actions';
import type { StoreFilter } from '../types';

/** The filters that a list offers no control for stay applied. Returns those. */
export const resetFilters = (
  dispatch: (action: AppAction) => unknown,
  { isInStore, displayOfferFilter }: { isInStore: boolean; displayOfferFilter: boolean },
) => {
  const kept: StoreFilter[] = [];
  if (isInStore) kept.push('has_in_store');
  if (!displayOfferFilter) kept.push('has_offer');
  dispatch(clearFilters());
  kept.forEach(filter => dispatch(toggleFilter(filter)));
  return kept;
};
