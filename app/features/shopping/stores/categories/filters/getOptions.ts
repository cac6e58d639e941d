import { t } from '#/core/i18n/I18n';
import { SUPPORTED_STORE_FILTERS, SUPPORTED_STORE_SORT_OPTIONS } from '../../shopLayoutConstants';
import type { StoreFilter, StoreSortOption } from '../../types';
import type { CategoryScreenTab } from '../types';

const LABEL_IDS: Record<StoreSortOption | StoreFilter, string> = {
  relevance: 'categories.filters.sortRelevanceOptionLabel',
  newest: 'categories.filters.sortNewestOptionLabel',
  most_popular: 'categories.filters.sortMostPopularOptionLabel',
  distance: 'categories.filters.sortDistanceOptionLabel',
  has_offer: 'categories.filters.offerFilterTitle',
  has_in_store: 'categories.filters.inStoreOnly',
};

export interface OptionRules {
  context?: string;
  displayOfferFilter?: boolean;
  hideInStoreFilter?: boolean;
}

/** The back-end sorts and narrows by them. Products have neither in this sheet. */
export const getOptions = (
  kind: CategoryScreenTab,
  { context, displayOfferFilter = false, hideInStoreFilter = false }: OptionRules,
) => {
  const isInStore = context === 'in-store';
  const isHidden: Partial<Record<keyof typeof LABEL_IDS, boolean>> = {
    distance: !isInStore,
    has_in_store: hideInStoreFilter || isInStore,
    has_offer: !displayOfferFilter,
  };
  const offered = <Value extends keyof typeof LABEL_IDS>(values: readonly Value[]) =>
    values
      .filter(value => kind === 'stores' && !isHidden[value])
      .map(value => ({ value, label: t(LABEL_IDS[value]) }));
  return {
    sorts: offered(SUPPORTED_STORE_SORT_OPTIONS),
    filters: offered(SUPPORTED_STORE_FILTERS),
  };
};
