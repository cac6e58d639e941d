import type { AppAction } from '#/core/state/actions';
import type { Changes } from './changes';
import * as types from './hintActions';

export const reduceHints = (action: AppAction): Changes => {
  switch (action.type) {
    case types.SHOW_PAYMENT_RESCEDULE_TOOLTIP:
      return { showPaymentRescheduleTooltip: true };
    case types.HIDE_PAYMENT_RESCHEDULE_TOOLTIP:
      return { showPaymentRescheduleTooltip: false };
    case types.SET_ORDER_PAYMENTS_PAGE_PREFERENCE:
      return {
        paymentsPagePreference: action.paymentsPagePreference,
        paymentsPagePreferenceSet: true,
      };
    case types.SET_SHOW_ORDER_INFOTIP:
      return { showOrderInfotip: action.showOrderInfotip };
    case types.SHOW_SLIDER_WIGGLE:
      return { showSliderWiggle: true };
    case types.HIDE_SLIDER_WIGGLE:
      return { showSliderWiggle: false };
    default:
      return undefined;
  }
};
