export const defaultAddCardRoute = 'addCard';

const BACK_ROUTES = [
  ['lumoraCardPaymentList', 'lumoraCardInStore'],
  ['preApprovalPaymentList', 'preApproval'],
] as const;

export type BackRouteName = (typeof BACK_ROUTES)[number][1];

/** The screen that adds a card for the screen on show. */
export const getAddCardRouteFromRouteName = (routeName?: string | null) =>
  routeName === 'lumoraCardPaymentList' ? 'lumoraCardAddNewCard' : defaultAddCardRoute;

/** Where the consumer goes once the card is added; null means one screen back. */
export const getBackRouteName = (routeName?: string | null): BackRouteName | null =>
  BACK_ROUTES.find(([from]) => from === routeName)?.[1] ?? null;

/** A link may open the add-card screen with any text here. */
export const isBackRouteName = (name: unknown): name is BackRouteName =>
  BACK_ROUTES.some(([, to]) => to === name);
