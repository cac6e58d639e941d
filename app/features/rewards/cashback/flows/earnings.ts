import { CASHBACK_EARNINGS } from '#/core/constants/storageKeys';
import { isRefusal } from '#/core/errors/isRefusal';
import { readMark, writeMark } from '#/core/helpers/marks';
import { closeScreens, isOnShow } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { routineRequest } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { ask, call, put, select, selectState } from '#/core/state/effects';
import { HasFailed } from '#/core/state/loading/selectors';
import type { RootState, Saga } from '#/core/state/types';
import {
  FETCH_CONSUMER_PROMO_WALLET,
  FETCH_CONSUMER_PROMO_WALLET_FAILURE,
  FETCH_CONSUMER_PROMO_WALLET_SUCCESS,
  fetchConsumerPromoWallet,
} from '#/features/account/consumer/actions';
import { getCountPromoWalletCashbackCoupons } from '#/features/account/consumer/selectors';
import {
  getIsLumoraCardTabLoaded,
  getShowRenewToast,
} from '#/features/inStore/lumoraCard/selectors';
import {
  getCashbackBalancesRoutine,
  getCashbackCampaignsRoutine,
  redeemCashbackPromotionRoutine,
} from '../actions';
import { getCurrentAmount, getIsCashbackEnabled, getIsEnrolled } from '../selectors';
import { tell, tellFailure } from '../toasts';

/** Whether they arrived. */
function* loadBalances(shouldShowEarningsToast: boolean): Saga<boolean> {
  const outcome = yield* routineRequest({
    routine: getCashbackBalancesRoutine,
    apiFunction: apiEndpoints.doGetCashbackBalances,
    reads: 'cashback',
  });
  if (outcome.type === getCashbackBalancesRoutine.FAILURE) return false;
  const amount = outcome.payload.data?.currentBalance?.amount;
  if (!amount) return true;
  const lastSeen = yield* call(readMark, CASHBACK_EARNINGS);
  if (shouldShowEarningsToast && Number(amount) > Number(lastSeen)) {
    // A renewed membership is welcomed at the top.
    const postion = (yield* select(getShowRenewToast)) ? 'BOTTOM' : 'TOP';
    yield* put(tell('cashback.earningsArrived.toast', { postion }));
  }
  yield* call(writeMark, CASHBACK_EARNINGS, amount);
  return true;
}

export function* doGetCashbackBalanceOnForeground(): Saga {
  const state = yield* selectState();
  if (getIsCashbackEnabled(state) && getIsEnrolled(state) && getIsLumoraCardTabLoaded(state))
    yield* put(getCashbackBalancesRoutine.request({ shouldShowEarningsToast: true }));
}

export function* doGetCashbackCampaignsRequest(): Saga {
  yield* routineRequest({
    routine: getCashbackCampaignsRoutine,
    apiFunction: apiEndpoints.doGetCashbackCampaigns,
    reads: 'cashback',
  });
}

const SHEET = 'cashbackRedeemBottomSheet';

const closeSheet = () => closeScreens(SHEET);

/** Whether they arrived. */
function* loadCoupons(): Saga<boolean> {
  const { type } = yield* ask(fetchConsumerPromoWallet(), [
    FETCH_CONSUMER_PROMO_WALLET_SUCCESS,
    FETCH_CONSUMER_PROMO_WALLET_FAILURE,
  ]);
  return type === FETCH_CONSUMER_PROMO_WALLET_SUCCESS;
}

/**
 * Whether all is still as the consumer saw it. If there is another coupon, or less to redeem, a redemption whose
 * answer was lost had gone through: the sheet closes, so that nobody redeems a second time unawares.
 */
function* confirmBalance(shouldShowEarningsToast = false): Saga<boolean> {
  const before = yield* selectState();
  const isLoaded = (yield* loadBalances(shouldShowEarningsToast)) && (yield* loadCoupons());
  if (!isLoaded) return false;
  const now = yield* selectState();
  const hasCoupon =
    getCountPromoWalletCashbackCoupons(now) > getCountPromoWalletCashbackCoupons(before);
  if (!hasCoupon && getCurrentAmount(now) >= getCurrentAmount(before)) return true;
  closeSheet();
  yield* put(getCashbackCampaignsRoutine.request());
  return false;
}

export const doGetCashbackBalancesRequest = ({
  payload: { shouldShowEarningsToast },
}: Action<typeof getCashbackBalancesRoutine.REQUEST>) =>
  isOnShow(SHEET) ? confirmBalance(shouldShowEarningsToast) : loadBalances(shouldShowEarningsToast);

const getIsInDoubt = (state: RootState) =>
  HasFailed(state, getCashbackBalancesRoutine.REQUEST) ||
  HasFailed(state, FETCH_CONSUMER_PROMO_WALLET);

export function* doRedeemCashbackPromotionRequest({
  payload: { campaignId },
}: Action<typeof redeemCashbackPromotionRoutine.REQUEST>): Saga {
  if ((yield* select(getIsInDoubt)) && !(yield* confirmBalance())) {
    yield* put(redeemCashbackPromotionRoutine.failure());
    yield* put(tellFailure('cashback.redeemPromotion.error'));
    return;
  }
  const outcome = yield* routineRequest({
    routine: redeemCashbackPromotionRoutine,
    apiFunction: apiEndpoints.doRedeemCashbackCampaign,
    apiArgumentsArray: [campaignId],
    changes: 'cashback',
  });
  if (outcome.type === redeemCashbackPromotionRoutine.FAILURE) {
    yield* put(tellFailure('cashback.redeemPromotion.error'));
    if (!isRefusal(outcome.payload)) {
      yield* confirmBalance();
      // A tap meanwhile was ignored, and would load for ever.
      yield* put(redeemCashbackPromotionRoutine.failure());
    }
    return;
  }
  closeSheet();
  yield* put(tell('cashback.redeemPromotion.success'));
  yield* put(getCashbackBalancesRoutine.request({ shouldShowEarningsToast: false }));
  yield* put(getCashbackCampaignsRoutine.request());
  yield* put(fetchConsumerPromoWallet());
}
