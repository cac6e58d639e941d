import type { AppAction } from '#/core/state/actions';
import {
  activateOfferRoutine,
  cashbackOptInRoutine,
  cashbackOptOutRoutine,
  getCashbackBalancesRoutine,
  getCashbackCampaignsRoutine,
  getCashbackOfferRoutine,
  getCashbackOffersByLocationRoutine,
  getCashbackStatusRoutine,
  UPDATE_CASHBACK_LOADED,
} from './actions';
import type { CashbackState, CashbackStatusRecord } from './types';

export const initialState: CashbackState = { isCashbackLoaded: false };

const standingOf = (record?: CashbackStatusRecord) => ({
  status: record?.status,
  isHoldout: record?.hold_out,
});

export const cashback = (
  state: CashbackState | undefined = initialState,
  action: AppAction,
): CashbackState => {
  switch (action.type) {
    case getCashbackStatusRoutine.SUCCESS:
    case cashbackOptInRoutine.SUCCESS:
      return { ...state, ...standingOf(action.payload.data) };
    case cashbackOptOutRoutine.SUCCESS:
      return { ...initialState, ...standingOf(action.payload.data) };
    case getCashbackBalancesRoutine.SUCCESS:
      return { ...state, balances: action.payload.data ?? undefined };
    case getCashbackCampaignsRoutine.SUCCESS:
      return { ...state, campaigns: action.payload.data ?? undefined };
    case getCashbackOffersByLocationRoutine.SUCCESS:
      return { ...state, cashbackOfferLocations: action.payload.data ?? undefined };
    case getCashbackOfferRoutine.SUCCESS:
    case activateOfferRoutine.SUCCESS: {
      const offer = action.payload.data;
      if (!offer) return state;
      return { ...state, cashbackOffers: { ...state.cashbackOffers, [offer.offerId]: offer } };
    }
    case UPDATE_CASHBACK_LOADED:
      return { ...state, isCashbackLoaded: true };
    default:
      return state;
  }
};
