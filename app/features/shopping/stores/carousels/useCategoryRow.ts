import { useCallback, useMemo } from 'react';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import type { handleOfferPress } from '#/features/shopping/offers/handleOfferPress';
import type { OfferPress } from '../cards/types';
import type { CategoryRecord } from '../categories/types';
import { getSponsoredStoresForCategory } from '../selectors';
import type { StoreRecord } from '../types';
import type { ListAnalytics } from './types';
import { useGhostCardCarouselLogging } from './useGhostCardCarouselLogging';
import { withSponsoredFirst } from './withSponsoredFirst';

export interface CategoryRowProps {
  category: CategoryRecord;
  /** Absent until they have arrived. */
  stores?: readonly StoreRecord[];
  onOfferPress: typeof handleOfferPress;
  analytics?: ListAnalytics;
}

/** What every row of a category's stores does, however its cards are laid out. */
export const useCategoryRow = ({ category, stores, onOfferPress, analytics }: CategoryRowProps) => {
  const { id, name, position } = category;
  const sponsored = useAppSelector(
    useMemo(() => getSponsoredStoresForCategory(category), [category]),
  );
  const merged = useMemo(() => withSponsoredFirst(sponsored, stores), [sponsored, stores]);
  const { onScrollEndDrag } = useGhostCardCarouselLogging(category);
  const pressOffer = useCallback<OfferPress>(
    (...press) => onOfferPress(...press, name, position),
    [onOfferPress, name, position],
  );
  const openCategory = (params: { context?: string; backTitle?: string }) => {
    amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_CATEGORY_LIST_VIEW, {
      categoryName: name,
      categoryId: id,
      context: analytics?.context ?? 'preview',
      position,
      pageTitle: analytics?.pageTitle,
    });
    NavigationService.navigate('categoryScreen', {
      selectedCategory: category,
      pageTitle: analytics?.pageTitle,
      ...params,
    });
  };
  return {
    openCategory,
    list: {
      stores: merged,
      categoryName: name,
      analytics,
      onOfferPress: pressOffer,
      onScrollEndDrag,
    },
  };
};
