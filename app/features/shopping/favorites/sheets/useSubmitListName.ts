import { useState } from 'react';

import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow } from '#/core/navigation/presence';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { queueSnackBar } from '#/core/sharedComponents/snackBar/actions';
import { useAppDispatch } from '#/core/state/hooks';
import { WISHLIST_CHANNEL } from '../constants';
import type { Wishlist } from '../types';
import { createWishlist, fetchWishlists, renameWishlist } from '../wishlists/wishlistCalls';
import { ofList } from './ofList';

export interface ListNameTarget {
  /** Renames the list `listId` in place of creating one. */
  editMode?: boolean;
  listId?: string;
  onCreateWishlist?: (list: Wishlist) => void;
}

export const isValidListName = (name: string) => name.length > 1 && name.length < 50;

/** Checks that a name is free, then creates or renames. A second submit while one runs is dropped. */
export const useSubmitListName = (
  { editMode, listId, onCreateWishlist }: ListNameTarget,
  closeSheet: () => void,
) => {
  const dispatch = useAppDispatch();
  const [isPosting, setIsPosting] = useState(false);
  const showError = (message: string) =>
    dispatch(queueSnackBar({ message, displayType: 'ERROR', channel: WISHLIST_CHANNEL }));

  const create = async (name: string) => {
    const list = await createWishlist(name);
    onCreateWishlist?.(list);
    closeSheet();
  };

  const rename = async (listName: string) => {
    if (!listId) return;
    try {
      await renameWishlist(listId, listName);
      if (isOnShow(ofList(listId)))
        NavigationService.navigate('favoriteProductWishlistDetail', { listId, listName });
    } catch {
      showError(t('favorites.wishlists.errors.updateListGeneric'));
      closeSheet();
    }
  };

  const [submit] = useActOnce(async (name: string) => {
    try {
      if ((await fetchWishlists()).some(list => list.name === name)) {
        showError(t('favorites.wishlists.errors.createListUniqueName'));
        return;
      }
      setIsPosting(true);
      await (editMode ? rename(name) : create(name));
    } catch {
      showError(t('favorites.wishlists.errors.createListGeneric'));
    }
    setIsPosting(false);
  });
  return { submit, isPosting };
};
