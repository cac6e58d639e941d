import { action, type NoFields } from '#/core/state/actions';
import { createRoutine, type RoutineFields } from '#/core/state/createRoutine';
import type {
  CashbackBalances,
  CashbackCampaign,
  CashbackOffer,
  CashbackOfferLocation,
  CashbackStatusRecord,
} from './types';

export const LOAD_CASHBACK_IN_STORE = 'cashback/LOAD_CASHBACK_IN_STORE';
export const UPDATE_CASHBACK_LOADED = 'cashback/UPDATE_CASHBACK_LOADED';
export const PRELOAD_CASHBACK = 'cashback/PRELOAD_CASHBACK';
export const HIDE_CASHBACK_SOFT_NOTIFICATION = 'cashback/HIDE_CASHBACK_SOFT_NOTIFICATION';

/** An answer without a body gives no data. */
const answerOf =
  <Answer>() =>
  (payload: { data?: Answer | null }) => ({ ...payload });

const statusAnswer = answerOf<CashbackStatusRecord>();
const offerAnswer = answerOf<CashbackOffer>();

export const getCashbackStatusRoutine = createRoutine('cashback/GET_CASHBACK_STATUS', {
  success: statusAnswer,
});

export const cashbackOptInRoutine = createRoutine('cashback/CASHBACK_OPT_IN', {
  request: ({ shouldShowErrorOnFailure = false }: { shouldShowErrorOnFailure?: boolean }) => ({
    shouldShowErrorOnFailure,
  }),
  success: statusAnswer,
});

export const cashbackOptOutRoutine = createRoutine('cashback/CASHBACK_OPT_OUT', {
  success: statusAnswer,
});

export const getCashbackBalancesRoutine = createRoutine('cashback/GET_CASHBACK_BALANCES', {
  request: ({ shouldShowEarningsToast = false }: { shouldShowEarningsToast?: boolean }) => ({
    shouldShowEarningsToast,
  }),
  success: answerOf<CashbackBalances>(),
});

export const getCashbackCampaignsRoutine = createRoutine('cashback/GET_CASHBACK_CAMPAIGNS', {
  success: answerOf<CashbackCampaign[]>(),
});

export const redeemCashbackPromotionRoutine = createRoutine('cashback/REDEEM_CASHBACK_PROMOTION', {
  request: (campaignId: string) => ({ campaignId }),
});

export const activateOfferRoutine = createRoutine('cashback/ACTIVATE_OFFER', {
  request: (merchantId: string, offerId: string) => ({ merchantId, offerId }),
  success: offerAnswer,
});

export const getCashbackOffersByLocationRoutine = createRoutine(
  'cashback/GET_CARD_OFFERS_BY_LOCATION',
  {
    request: (latitude: number, longitude: number) => ({ latitude, longitude }),
    success: answerOf<CashbackOfferLocation[]>(),
  },
);

export const getCashbackOfferRoutine = createRoutine('cashback/GET_CASHBACK_OFFER', {
  request: (offer: { merchantId: string; offerId: string }) => ({ ...offer }),
  success: offerAnswer,
});

declare module '#/core/state/actions' {
  interface ActionFields
    extends
      RoutineFields<typeof getCashbackStatusRoutine>,
      RoutineFields<typeof cashbackOptInRoutine>,
      RoutineFields<typeof cashbackOptOutRoutine>,
      RoutineFields<typeof getCashbackBalancesRoutine>,
      RoutineFields<typeof getCashbackCampaignsRoutine>,
      RoutineFields<typeof redeemCashbackPromotionRoutine>,
      RoutineFields<typeof activateOfferRoutine>,
      RoutineFields<typeof getCashbackOffersByLocationRoutine>,
      RoutineFields<typeof getCashbackOfferRoutine> {
    [LOAD_CASHBACK_IN_STORE]: NoFields;
    [UPDATE_CASHBACK_LOADED]: NoFields;
    [PRELOAD_CASHBACK]: NoFields;
    [HIDE_CASHBACK_SOFT_NOTIFICATION]: NoFields;
  }
}

export const loadCashbackInStore = () => action(LOAD_CASHBACK_IN_STORE);
export const updateCashbackLoaded = () => action(UPDATE_CASHBACK_LOADED);
export const preloadCashback = () => action(PRELOAD_CASHBACK);
export const hideCashbackSoftNotification = () => action(HIDE_CASHBACK_SOFT_NOTIFICATION);
