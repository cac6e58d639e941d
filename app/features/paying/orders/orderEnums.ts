/** The filter of the orders list. */
export const OrderState = { ACTIVE: 'ACTIVE', COMPLETED: 'COMPLETED', ALL: 'ALL' } as const;
export type OrderState = keyof typeof OrderState;

/** How a row dates itself: by its next due date in full, or by the day of the order. */
export const DateType = { FULL: 'FULL', SHORT: 'SHORT' } as const;
type DateType = keyof typeof DateType;

/** "MONEY" marks the orders of the sibling money app. */
export const OrderChannel = {
  ONLINE: 'ONLINE',
  IN_STORE: 'IN_STORE',
  IN_STORE_CARD: 'IN_STORE_CARD',
  MONEY: 'MONEY',
} as const;
export type OrderChannel = keyof typeof OrderChannel;

/** "PBI" is pay in four, "PCL" a monthly plan: a loan with interest. */
export const PaymentType = { PBI: 'PBI', PCL: 'PCL' } as const;
export type PaymentType = keyof typeof PaymentType;

/** Any other source is an ordinary order. */
export const OrderSource = { SINGLE_USE_CARD: 'SINGLE_USE_CARD', POS_CARD: 'POS_CARD' } as const;
