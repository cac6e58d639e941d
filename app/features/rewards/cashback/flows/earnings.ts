import { CASHBACK_EARNINGS } from '#/core/constants/storageKeys';
import { readMark, writeMark } from '#/core/helpers/marks';
import { closeScreens, isOnShow } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { routineRequest } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { call, put, select, selectState } from '#/core/state/effects';
import { HasFailed, IsLoading } from '#/core/state/loading/selectors';
import type { RootState, Saga } from '#/core/state/types';
import { fetchConsumerPromoWallet } from '#/features/account/consumer/actions';
import {
  getIsLumoraCardTabLoaded,
  getShowRenewToast,
} from '#/features/inStore/lumoraCard/selectors';
import {
  getCashbackBalancesRoutine,
  getCashbackCampaignsRoutine,
  redeemCashbackPromotionRoutine,
} from '../actions';
import {
  getIsCashbackEnabled,
  getIsEnrolled,
  getRedeemedAmount,
  getRedeemedWith,
} from '../selectors';
import { tell, tellFailure } from '../toasts';

const getIsToldAsFailed = (state: RootState) =>
  HasFailed(state, redeemCashbackPromotionRoutine.REQUEST);

/** Whether they arrived. */
function* loadBalances(shouldShowEarningsToast: boolean): Saga<boolean> {
  const seen = yield* select(getRedeemedAmount);
  const outcome = yield* routineRequest({
    routine: getCashbackBalancesRoutine,
    apiFunction: apiEndpoints.doGetCashbackBalances,
    reads: ['cashback', 'orders'],
  });
  if (outcome.type === getCashbackBalancesRoutine.FAILURE) return false;
  // Who was told that it failed would redeem once more.
  if ((yield* select(getIsToldAsFailed)) && (yield* select(getRedeemedAmount)) > seen)
    yield* put(tell('cashback.redeemPromotion.success'));
  const amount = outcome.payload.data?.currentBalance?.amount;
  if (!amount) return true;
  const lastSeen = yield* call(readMark, CASHBACK_EARNINGS);
  if (shouldShowEarningsToast && Number(amount) > Number(lastSeen)) {
    // A renewed membership is welcomed at the top.
    const postion = (yield* select(getShowRenewToast)) ? 'BOTTOM' : 'TOP';
    yield* put(tell('cashback.earningsArrived.toast', { postion, isNews: true }));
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

/**
 * Whether the consumer has seen all that was redeemed. If there is more, a redemption whose answer was lost had gone
 * through: the sheet closes, so that nobody redeems a second time unawares.
 */
function* confirmBalance(shouldShowEarningsToast = false): Saga<boolean> {
  const seen = yield* select(getRedeemedAmount);
  if (!(yield* loadBalances(shouldShowEarningsToast))) return false;
  if ((yield* select(getRedeemedAmount)) <= seen) return true;
  closeSheet();
  yield* put(getCashbackCampaignsRoutine.request());
  yield* put(fetchConsumerPromoWallet());
  return false;
}

export const doGetCashbackBalancesRequest = ({
  payload: { shouldShowEarningsToast },
}: Action<typeof getCashbackBalancesRoutine.REQUEST>) =>
  isOnShow(SHEET) ? confirmBalance(shouldShowEarningsToast) : loadBalances(shouldShowEarningsToast);

const getIsInDoubt = (state: RootState) =>
  HasFailed(state, getCashbackBalancesRoutine.REQUEST) ||
  IsLoading(state, getCashbackBalancesRoutine.REQUEST);

export function* doRedeemCashbackPromotionRequest({
  payload: { campaignId },
}: Action<typeof redeemCashbackPromotionRoutine.REQUEST>): Saga {
  const seen = yield* select(getRedeemedAmount);
  if ((yield* select(getIsInDoubt)) && !(yield* confirmBalance())) {
    const wasMade = (yield* select(getRedeemedAmount)) > seen;
    yield* put(redeemCashbackPromotionRoutine.failure());
    yield* put(
      wasMade
        ? tell('cashback.redeemPromotion.success')
        : tellFailure('cashback.redeemPromotion.error'),
    );
    return;
  }
  const due = yield* select(getRedeemedWith, campaignId);
  const outcome = yield* routineRequest({
    routine: redeemCashbackPromotionRoutine,
    apiFunction: apiEndpoints.doRedeemCashbackCampaign,
    apiArgumentsArray: [campaignId],
    changes: 'cashback',
    readBack: { load: confirmBalance, find: state => getRedeemedAmount(state) === due },
  });
  if (outcome.type === redeemCashbackPromotionRoutine.FAILURE) {
    yield* put(tellFailure('cashback.redeemPromotion.error'));
    return;
  }
  closeSheet();
  yield* put(tell('cashback.redeemPromotion.success'));
  yield* put(getCashbackBalancesRoutine.request({ shouldShowEarningsToast: false }));
  yield* put(getCashbackCampaignsRoutine.request());
  yield* put(fetchConsumerPromoWallet());
}
