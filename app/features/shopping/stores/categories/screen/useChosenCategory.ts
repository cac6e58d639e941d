import { useMemo } from 'react';

import { getShopReducerDeeplinkEnabled } from '#/core/featureFlags/selectors';
import { keyById } from '#/core/helpers/byId';
import { storeDirectoryClient } from '#/core/requests/kestro/clients/storeDirectoryClient';
import { useKestro } from '#/core/requests/kestro/useKestro';
import { action } from '#/core/state/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { LIST_CATEGORIES_REQUEST } from '../actions';
import type { CategoryResource } from '../answers';
import {
  getCategories,
  getCategoriesErrorMessage,
  getCategoryBySlug,
  getIsFetching,
} from '../selectors';
import { mapShapedCategoryToCategory, structureItemCategoryType } from '../shapeCategory';
import type { Category } from '../types';

const shapeCategory = (item: CategoryResource, included: CategoryResource[] = []) => {
  const children = included.map(child =>
    mapShapedCategoryToCategory(structureItemCategoryType(child)),
  );
  return mapShapedCategoryToCategory(structureItemCategoryType(item), keyById(children));
};

/** The slice's record, the one handed in, the one that the directory has for the slug, or else its first. */
export const useChosenCategory = (selectedCategory?: Category, categorySlug?: string) => {
  const dispatch = useAppDispatch();
  const held = useAppSelector(state =>
    categorySlug && getShopReducerDeeplinkEnabled(state)
      ? getCategoryBySlug(categorySlug)(state)
      : undefined,
  );
  const first = useAppSelector(getCategories).find(({ isLink }) => !isLink);
  const isListLoading = useAppSelector(getIsFetching);
  const listError = useAppSelector(getCategoriesErrorMessage);

  // A link may put a text here.
  const record = held ?? (typeof selectedCategory === 'object' ? selectedCategory : undefined);
  const slug = record?.slug ?? categorySlug ?? first?.slug;
  const isAsking = Boolean(!record && slug);
  const { data, error, mutate } = useKestro(
    isAsking ? storeDirectoryClient.getCategory : null,
    [],
    {
      slug: slug ?? '',
    },
  );
  const fetched = useMemo(() => data && shapeCategory(data.data.data, data.data.included), [data]);

  const category: Category | undefined =
    record ?? fetched ?? (error && !isListLoading ? first : undefined);
  return {
    category,
    slug,
    isListLoading,
    hasFailed: !category && !isListLoading && Boolean(error || listError),
    retry: () => {
      if (isAsking) void mutate();
      else dispatch(action(LIST_CATEGORIES_REQUEST));
    },
  };
};
