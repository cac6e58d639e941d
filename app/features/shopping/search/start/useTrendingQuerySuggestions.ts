import { shallowEqual } from 'react-redux';

import {
  getShopTrendingDeals,
  getShopTrendingSearchesV2,
} from '#/core/featureFlags/fieldSelectors';
import { getInStoreServicesSearchEnabled } from '#/core/featureFlags/selectors';
import type { FeatureFlagRecord } from '#/core/featureFlags/types';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import type { SearchPlace } from '../types';
import {
  isValidTrendingQuerySuggestionLinkArray,
  type TrendingKind,
  type TrendingLink,
} from './trendingLinks';

type Trending = readonly [kind: TrendingKind | '', links: TrendingLink[]];

const NONE: Trending = ['', []];

/** In store, the service categories take the place of what is trending. */
export const getIsTrendingHidden = (state: RootState, context: SearchPlace) =>
  context === 'in-store' && getInStoreServicesSearchEnabled(state);

const read = (kind: TrendingKind, flag: FeatureFlagRecord | undefined, field: string) => {
  const links = flag?.enabled && flag[field];
  return isValidTrendingQuerySuggestionLinkArray(links) && links.length > 0
    ? ([kind, links] as const)
    : undefined;
};

export const useTrendingQuerySuggestions = (context: SearchPlace): Trending =>
  useAppSelector(state => {
    if (getIsTrendingHidden(state, context)) return NONE;
    return (
      read('deals', getShopTrendingDeals(state), 'trendingDeals') ??
      read('searches', getShopTrendingSearchesV2(state), 'trendingSearchesV2') ??
      NONE
    );
  }, shallowEqual);
