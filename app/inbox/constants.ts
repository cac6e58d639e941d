/** Messages asked for at a time. */
export const INBOX_PAGE_SIZE = 20;

export const MESSAGE_TYPE_SERVICE = 'SERVICING';
export const MESSAGE_TYPE_PROMOTION_MARKETING = 'PROMOTION_MARKETING';
export const MESSAGE_TYPE_NUVRA_MARKETING = 'NUVRA_MARKETING';
export const MESSAGE_TYPE_INSTORE_MARKETING = 'INSTORE_MARKETING';
export const MESSAGE_TYPE_GENERAL_MARKETING = 'GENERAL_MARKETING';
export const MESSAGE_TYPE_AFFILIATE_MARKETING = 'AFFILIATE_MARKETING';

/** Template of a message about a price that dropped. */
export const PRICE_DROP_NOTIFICATION = 'price_drop_notification';
