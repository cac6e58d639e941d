/*
 * Turns lists of categories from the state into rows of store carousels for the older feed list.
 * One builder wraps a carousel so that it looks up its own stores by category id; the other wraps
 * a category selector so that its result is mapped to such rows. The exported components are
 * combinations of the two.
 */
import { type ComponentType, memo } from 'react';

import { handleOfferPress } from '../../offers/handleOfferPress';
import { useAppSelector } from '../../state/hooks';
import type { RootState } from '../../state/types';
import { CategoryStores } from '../../stores/carousels/CategoryStores';
import { GhostCardCategoryStores } from '../../stores/carousels/GhostCardCategoryStores';
import type { CategoryRowProps } from '../../stores/carousels/useCategoryRow';
import type { Category } from '../../stores/categories/types';
import { getStoresByCategory } from '../../stores/selectors';
import { getGhostCardRows, getPinnedRows } from './selectors';

type RowProps = { category: Category };

const withStores = (Stores: ComponentType<CategoryRowProps>) =>
  memo(({ category }: RowProps) => {
    // Each row selects only its own stores, so a change elsewhere in the lookup need not render it
    // again.
    const stores = useAppSelector(state => getStoresByCategory(state)[category.id]);
    return <Stores category={category} stores={stores} onOfferPress={handleOfferPress} />;
  });

const listOf = (getCategories: (state: RootState) => Category[], Row: ComponentType<RowProps>) =>
  function Categories() {
    return useAppSelector(getCategories).map(category => (
      <Row key={category.id} category={category} />
    ));
  };

export const CategoryRow = withStores(CategoryStores);

export const PinnedCategoriesContainer = listOf(getPinnedRows, CategoryRow);

/**
 * Both builders run once, when the module loads. Building a component during a render would give
 * React a new type each time and remount the rows.
 */
export const GhostCardCategoryContainer = listOf(
  getGhostCardRows,
  withStores(GhostCardCategoryStores),
);
