/*
 * Defines the action types and creators for promo events. The types double as keys of the shared
 * action map, which ties each creator to the fields its action may carry.
 */
import { action, type NoFields } from '../state/actions';

export const CHECK_ACTIVE_PROMOTIONS = 'promoEvents/CHECK_ACTIVE_PROMOTIONS';
export const LIST_PROMO_EVENTS_REQUEST = 'promoEvents/LIST_PROMO_EVENTS_REQUEST';
export const HIDE_PROMO_TOOLTIP = 'promoEvents/HIDE_PROMO_TOOLTIP';

/**
 * Merges these types into the ActionFields interface declared in the state module. A new action
 * needs an entry here; NoFields marks it as having no payload.
 */
declare module '../state/actions' {
  interface ActionFields {
    [CHECK_ACTIVE_PROMOTIONS]: NoFields;
    [LIST_PROMO_EVENTS_REQUEST]: NoFields;
    [HIDE_PROMO_TOOLTIP]: NoFields;
  }
}

export const checkActivePromotions = () => action(CHECK_ACTIVE_PROMOTIONS);

export const listPromoEvents = () => action(LIST_PROMO_EVENTS_REQUEST);

export const hidePromoTooltip = () => action(HIDE_PROMO_TOOLTIP);
