import type { AppAction } from '#/core/state/actions';
import { clearFilters, toggleFilter } from '../actions';

/** A filter that the list offers no control for stays applied. */
export const resetFilters = (
  dispatch: (action: AppAction) => unknown,
  { displayOfferFilter }: { displayOfferFilter: boolean },
) => {
  dispatch(clearFilters());
  if (!displayOfferFilter) dispatch(toggleFilter('has_offer'));
};
