/** Category of the stores that take the single-use card. */
export const GHOST_CARD_CATEGORY_SLUG = 'app-only';

export const SHOWN_STOREFRONT_ENTRY_STORAGE_KEY = '@Lumora:storefrontEntry';
