import { t } from '#/core/i18n/I18n';
import { ERROR_MAX_FAVORITES_REACHED } from './constants';

/** The request layer rejects with the body as `json`, the wishlist calls with it as `data`. */
export const extractAddFavoriteErrorMessage = (error?: unknown) => {
  const { json, data } = Object(error);
  return (json ?? data)?.id === ERROR_MAX_FAVORITES_REACHED
    ? t('favorites.wishlists.errors.maxFavoritesReached')
    : t('favorites.wishlists.errors.generic');
};
