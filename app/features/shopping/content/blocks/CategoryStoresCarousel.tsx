/*
 * Shows a row of the stores in the category that an editor picked by its slug. The category is
 * requested first and shaped, then its stores are read from the store, and loaded by an action if
 * there are none. When there is no category to show, a placeholder takes the row's place.
 */
import { useEffect, useMemo } from 'react';

import { storeDirectoryClient } from '#/core/requests/kestro/clients/storeDirectoryClient';
import { useKestro } from '#/core/requests/kestro/useKestro';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { listBuilderCategoryStores } from '#/features/shopping/stores/actions';
import { structureItemCategoryType } from '#/features/shopping/stores/categories/shapeCategory';
import { getCategoryStores } from '#/features/shopping/stores/selectors';
import { EmptyComponentPlaceholder } from '../editor/EmptyComponentPlaceholder';
import { named, slugDropdown } from '../editor/inputs';
import type { ContentBlockConfig } from '../types';
import { StoresRow } from './StoresRow';

const NAME = 'CategoryStoresCarousel';

export const CategoryStoresCarousel = ({ categorySlug: slug = '' }: { categorySlug?: string }) => {
  const dispatch = useAppDispatch();
  const { data, error } = useKestro(slug ? storeDirectoryClient.getCategory : null, [], { slug });
  const item = data?.data?.data;
  // Keeps the same object while the answer is the same. The effect below depends on `category`, so
  // a new object on each render would make it run each time.
  const category = useMemo(() => item && structureItemCategoryType(item), [item]);
  const stores = useAppSelector(getCategoryStores(category));

  const count = stores?.length;
  useEffect(() => {
    // A list that is absent and one that is empty both lead to loading.
    if (category && !count) dispatch(listBuilderCategoryStores(category));
  }, [category, count, dispatch]);

  // Tested first, because without a slug there is no answer either, and the next check would hide
  // the more exact reason.
  if (!slug) return <EmptyComponentPlaceholder componentName={NAME} errorType="missingInput" />;
  if (error || !data?.data) return <EmptyComponentPlaceholder componentName={NAME} />;
  // An answer has come, but with no category in it.
  if (!category) return <EmptyComponentPlaceholder componentName={NAME} errorType="noResults" />;
  return <StoresRow category={category} stores={stores} />;
};

export const generateConfig = (): ContentBlockConfig => ({
  ...named('Category Stores Carousel'),
  hideFromInsertMenu: false,
  inputs: [slugDropdown('category', 'categories', 'v1')],
});
