import { action, type NoFields } from '#/core/state/actions';

export const SHOW_PAYMENT_RESCEDULE_TOOLTIP = 'SHOW_PAYMENT_RESCEDULE_TOOLTIP';
export const HIDE_PAYMENT_RESCHEDULE_TOOLTIP = 'HIDE_PAYMENT_RESCHEDULE_TOOLTIP';

export const GET_ORDER_PAYMENTS_PAGE_PREFERENCE = 'GET_PAYMENTS_PAGE_PREFERENCE';
export const SET_ORDER_PAYMENTS_PAGE_PREFERENCE_ASYNC = 'SET_PAYMENTS_PAGE_PREFERENCE_ASYNC';
export const SET_ORDER_PAYMENTS_PAGE_PREFERENCE = 'SET_PAYMENTS_PAGE_PREFERENCE';

export const SHOULD_SHOW_ORDER_INFOTIP = 'SHOULD_SHOW_ORDER_INFOTIP';
export const SET_SHOW_ORDER_INFOTIP = 'SHOW_ORDER_INFOTIP';
export const HIDE_ORDER_INFOTIP = 'HIDE_ORDER_INFOTIP';

export const SHOW_SLIDER_WIGGLE = 'SHOW_SLIDER_WIGGLE';
export const HIDE_SLIDER_WIGGLE = 'HIDE_SLIDER_WIGGLE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [SHOW_PAYMENT_RESCEDULE_TOOLTIP]: NoFields;
    [HIDE_PAYMENT_RESCHEDULE_TOOLTIP]: NoFields;
    [GET_ORDER_PAYMENTS_PAGE_PREFERENCE]: NoFields;
    [SET_ORDER_PAYMENTS_PAGE_PREFERENCE_ASYNC]: { page: number };
    [SET_ORDER_PAYMENTS_PAGE_PREFERENCE]: { paymentsPagePreference: number };
    [SHOULD_SHOW_ORDER_INFOTIP]: NoFields;
    [SET_SHOW_ORDER_INFOTIP]: { showOrderInfotip: boolean };
    [HIDE_ORDER_INFOTIP]: NoFields;
    [SHOW_SLIDER_WIGGLE]: NoFields;
    [HIDE_SLIDER_WIGGLE]: NoFields;
  }
}

export const hidePaymentRescheduletooltip = () => action(HIDE_PAYMENT_RESCHEDULE_TOOLTIP);

export const getOrderPagePreference = () => action(GET_ORDER_PAYMENTS_PAGE_PREFERENCE);

export const setOrderPagePreference = (page: number) =>
  action(SET_ORDER_PAYMENTS_PAGE_PREFERENCE_ASYNC, { page });

export const getShouldShowOrderInfoTip = () => action(SHOULD_SHOW_ORDER_INFOTIP);
export const hideOrderInfoTip = () => action(HIDE_ORDER_INFOTIP);
export const hideSliderWiggle = () => action(HIDE_SLIDER_WIGGLE);
