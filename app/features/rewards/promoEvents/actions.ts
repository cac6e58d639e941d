/*
 * Names the actions for the promo banners and for the tooltip about an assigned promotion, and
 * ties each name to the type of its payload. Listing and checking each have a request, a success
 * and a failure. There are creators for the two requests and for hiding the tooltip, while the
 * saga puts the showing itself.
 */
import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { ActivePromotionsAnswer, PromoEventsAnswer } from './types';

export const LIST_PROMO_EVENTS_REQUEST = 'promoEvents/LIST_PROMO_EVENTS_REQUEST';
export const LIST_PROMO_EVENTS_SUCCESS = 'promoEvents/LIST_PROMO_EVENTS_SUCCESS';
export const LIST_PROMO_EVENTS_FAILURE = 'promoEvents/LIST_PROMO_EVENTS_FAILURE';
/**
 * This is the request of its trio, although it has no such suffix.
 */
export const CHECK_ACTIVE_PROMOTIONS = 'promoEvents/CHECK_ACTIVE_PROMOTIONS';
export const CHECK_ACTIVE_PROMOTIONS_SUCCESS = 'promoEvents/CHECK_ACTIVE_PROMOTIONS_SUCCESS';
export const CHECK_ACTIVE_PROMOTIONS_FAILURE = 'promoEvents/CHECK_ACTIVE_PROMOTIONS_FAILURE';
export const SHOW_PROMO_TOOLTIP = 'promoEvents/SHOW_PROMO_TOOLTIP';
export const HIDE_PROMO_TOOLTIP = 'promoEvents/HIDE_PROMO_TOOLTIP';

/**
 * Merges these entries into the shared ActionFields interface. A new constant needs its own entry
 * here to have a typed payload.
 */
declare module '#/core/state/actions' {
  interface ActionFields {
    [LIST_PROMO_EVENTS_REQUEST]: NoFields;
    [LIST_PROMO_EVENTS_SUCCESS]: Success<PromoEventsAnswer>;
    [LIST_PROMO_EVENTS_FAILURE]: Failure;
    [CHECK_ACTIVE_PROMOTIONS]: NoFields;
    [CHECK_ACTIVE_PROMOTIONS_SUCCESS]: Success<ActivePromotionsAnswer>;
    [CHECK_ACTIVE_PROMOTIONS_FAILURE]: Failure;
    [SHOW_PROMO_TOOLTIP]: NoFields;
    [HIDE_PROMO_TOOLTIP]: NoFields;
  }
}

export const listPromoEvents = () => action(LIST_PROMO_EVENTS_REQUEST);

export const checkActivePromotions = () => action(CHECK_ACTIVE_PROMOTIONS);

export const hidePromoTooltip = () => action(HIDE_PROMO_TOOLTIP);
