import { createSelector } from 'reselect';

import {
  getIsFetchingCategoryChips,
  getOrderedCategoryChips,
} from '#/features/shopping/stores/categories/selectors';
import type { Category } from '#/features/shopping/stores/categories/types';

export const CategoryChipKind = { all: 0, inStore: 1, giftCards: 2, category: 3 } as const;

export interface ChipEntry {
  id: string;
  type: (typeof CategoryChipKind)[keyof typeof CategoryChipKind];
  item?: Category;
}

export const IN_STORE_LINK = '/in-store';

const ALL: ChipEntry = { id: 'all', type: CategoryChipKind.all };
const GIFT_CARDS: ChipEntry = { id: 'giftCards', type: CategoryChipKind.giftCards };
const IN_STORE: ChipEntry = { id: 'inStore', type: CategoryChipKind.inStore };

const toEntry = (item: Category): ChipEntry => ({
  id: item.id,
  type: item.link === IN_STORE_LINK ? CategoryChipKind.inStore : CategoryChipKind.category,
  item,
});

export const getChipEntries = createSelector(
  [getOrderedCategoryChips, getIsFetchingCategoryChips],
  (chips, isFetching) => [
    ALL,
    GIFT_CARDS,
    ...(isFetching || chips.length === 0 ? [IN_STORE] : chips.map(toEntry)),
  ],
);
