/*
 * Connects the category carousel to the store: it asks for the categories, reads them back through
 * a selector and decides whether there is anything to draw. The request waits until the card tab
 * has loaded and the feature is on.
 */
import isEqual from 'fast-deep-equal';
import { memo, useEffect } from 'react';

import { IN_STORE_SERVICES_CATEGORY_SEEN_COUNT } from '#/core/constants/storageKeys';
import {
  getInStoreCategoryCarouselsEnabled,
  getInStoreServicesEnabled,
} from '#/core/featureFlags/selectors';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { GET_IN_STORE_CATEGORIES_REQUEST } from '#/features/inStore/locations/actions';
import { getInStoreCategories } from '#/features/inStore/locations/selectors';
import { getIsLumoraCardTabLoaded } from '../../selectors';
import { CategoryCarousel } from './CategoryCarousel';
import { useNewBadgeCount } from './useNewBadgeCount';

export const LumoraCardInStoreCategoryCarousel = memo(function LumoraCardInStoreCategoryCarousel({
  noNearbyStore,
}: {
  noNearbyStore: boolean;
}) {
  const dispatch = useAppDispatch();
  // The deep comparison keeps an equal answer in a new object from rendering the carousel again.
  const { title, categories } = useAppSelector(getInStoreCategories, isEqual);
  const isEnabled = useAppSelector(getInStoreCategoryCarouselsEnabled);
  const hasServices = useAppSelector(getInStoreServicesEnabled);
  const isTabLoaded = useAppSelector(getIsLumoraCardTabLoaded);
  // Without services the counter is neither raised nor written, so the badge's showings are still
  // unused when services are turned on.
  const { isNew } = useNewBadgeCount(IN_STORE_SERVICES_CATEGORY_SEEN_COUNT, hasServices);

  // Runs again when either condition changes, so a tab that finishes loading after the mounting
  // still triggers the request.
  useEffect(() => {
    if (isTabLoaded && isEnabled) dispatch({ type: GET_IN_STORE_CATEGORIES_REQUEST });
  }, [dispatch, isTabLoaded, isEnabled]);

  if (!isEnabled || noNearbyStore || categories.length === 0) return null;
  return (
    <CategoryCarousel categories={categories} newBadgeShown={hasServices && isNew} title={title} />
  );
});
