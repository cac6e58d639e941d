import { getIsADeniedMerchantOnFavoritesInAppBrowser } from '#/core/featureFlags/merchantSelectors';
import {
  getFavoritesInAppBrowserEnabled,
  getHideFavoritesIconEnabled,
} from '#/core/featureFlags/selectors';
import type { RootState } from '#/core/state/types';
import { getIsGuest } from '#/features/service/device/selectors';
import { getFavoriteIndexKey, PRODUCT_FAVORITE, SHOP_FAVORITE } from './constants';
import type { FavoriteKind, FavoriteRecord } from './types';

type Id = string | number;

export const getIsFetching = (state: RootState) => state.favorites.isFetching;
export const getHasDoneFirstFetch = (state: RootState) => state.favorites.hasDoneFirstFetch;
export const getFavorites = (state: RootState) => state.favorites.favorites;
export const getAddFavoriteError = (state: RootState) => state.favorites.addFavoriteRequestError;

export const getShowFavoriteIntroTooltip = (state: RootState) =>
  state.favorites.favoritesIntroTooltipVisible;
/** The first of the shop's tips: the others wait until it is closed. */
export const getIsIntroTipDue = (state: RootState) =>
  getShowFavoriteIntroTooltip(state) && !getHideFavoritesIconEnabled(state) && !getIsGuest(state);
export const getShowFavoritesBrowserTooltip = (state: RootState) =>
  state.favorites.favoritesBrowserTooltipVisible && getFavoritesInAppBrowserEnabled(state);
export const getShowFavoritesBudgetingTooltip = (state: RootState) =>
  state.favorites.favoritesBudgetingTooltipVisible;
export const getIsFavoritesInBudgetingMode = (state: RootState) =>
  state.favorites.isFavoritesInBudgetingMode;

export const getShowFavoritesInAppBrowser = (merchantId: Id) => (state: RootState) =>
  getFavoritesInAppBrowserEnabled(state) &&
  !getIsADeniedMerchantOnFavoritesInAppBrowser(state)(merchantId);

/** Gives the stored entry itself, so a card may make its selector anew in every drawing. */
const getFavorite = (kind: FavoriteKind, id: Id) => {
  const key = getFavoriteIndexKey(kind, id);
  return (state: RootState): FavoriteRecord | undefined => getFavorites(state)[key];
};

export const getFavoriteStoreWithStoreID = (id: Id) => getFavorite(SHOP_FAVORITE, id);
export const getFavoriteStore = ({ id }: { id: Id }) => getFavorite(SHOP_FAVORITE, id);
export const getFavoriteProduct = ({ id }: { id: Id }) => getFavorite(PRODUCT_FAVORITE, id);
