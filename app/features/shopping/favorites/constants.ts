export const SHOP_FAVORITE = 'SHOP';
export const PRODUCT_FAVORITE = 'PRODUCT';

export const ERROR_MAX_FAVORITES_REACHED = 'MAX_NUM_FAVORITES';

/** The category under which the favourites screens and their cards are logged. */
export const FAVORITES_CATEGORY_NAME = 'Favorites';

export const getFavoriteIndexKey = (kind: string, id: string | number) => `${kind}-${id}`;

/** The snack bars of the sheet that creates and renames lists. */
export const WISHLIST_CHANNEL = 'wishlist';
