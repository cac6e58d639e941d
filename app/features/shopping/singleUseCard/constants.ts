/** Category of the stores that take the single-use card. */
export const GHOST_CARD_CATEGORY_SLUG = 'app-only';

/** Unless the merchant asks for the consumer's own name. */
export const NAME_ON_VIRTUAL_CARD = 'Lumora Single Use';

// Both exclusive. They hold until the merchant's own limits are known.
export const MIN_PURCHASE_AMOUNT = 15;
export const MAX_PURCHASE_AMOUNT = 2000;

/** Proposed when no cart was found. */
export const FALLBACK_PURCHASE_AMOUNT = '200.00';

export const HELP_STEPS = [1, 2, 3] as const;

/** Merchants with help texts and a help mark of their own, by their name in lower case. */
export const STORES_WITH_SPECIAL_COPY = ['amazon', 'target'];

export const SHOWN_HELP_STORAGE_KEY = '@Lumora:ghostCardShownHelp';
export const SHOWN_STOREFRONT_ENTRY_STORAGE_KEY = '@Lumora:storefrontEntry';
