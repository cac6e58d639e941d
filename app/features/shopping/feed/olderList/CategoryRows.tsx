import { type ComponentType, memo } from 'react';

import { useAppSelector } from '#/core/state/hooks';
import { handleOfferPress } from '#/features/shopping/offers/handleOfferPress';
import { CategoryStores } from '#/features/shopping/stores/carousels/CategoryStores';
import { GhostCardCategoryStores } from '#/features/shopping/stores/carousels/GhostCardCategoryStores';
import type { CategoryRowProps } from '#/features/shopping/stores/carousels/useCategoryRow';
import type { Category } from '#/features/shopping/stores/categories/types';
import { getStoresByCategory } from '#/features/shopping/stores/selectors';
import { getGhostCardRows, getPinnedRows } from './selectors';

type RowProps = { category: Category };

const withStores = (Stores: ComponentType<CategoryRowProps>) =>
  memo(({ category }: RowProps) => {
    const stores = useAppSelector(state => getStoresByCategory(state)[category.id]);
    return <Stores category={category} stores={stores} onOfferPress={handleOfferPress} />;
  });

export const CategoryRow = withStores(CategoryStores);

const GhostCardRow = withStores(GhostCardCategoryStores);

export const PinnedCategoriesContainer = () => {
  const pinnedCategories = useAppSelector(getPinnedRows);
  return pinnedCategories.map(category => <CategoryRow key={category.id} category={category} />);
};

export const GhostCardCategoryContainer = () => {
  const pinnedGhostCardCategories = useAppSelector(getGhostCardRows);
  return pinnedGhostCardCategories.map(category => (
    <GhostCardRow key={category.id} category={category} />
  ));
};
