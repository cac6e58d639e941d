import { takeEvery, takeLatest, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { deviceActions } from '#/features/service/device/actions';
import * as actions from './actions';
import {
  doGetCashbackBalanceOnForeground,
  doGetCashbackBalancesRequest,
  doGetCashbackCampaignsRequest,
  doRedeemCashbackPromotionRequest,
} from './flows/earnings';
import {
  doCashbackOptIn,
  doCashbackOptOut,
  doGetCashbackStatus,
  doHideCashbackSoftNotification,
  doLoadCashbackInStore,
  doPreloadCashback,
} from './flows/enrolment';
import {
  doActivateOffer,
  doGetCardOffersByLocationRequest,
  doGetCashbackOfferRequest,
} from './flows/offers';

export function* cashbackRoot(): Saga {
  yield* takeLeading(actions.LOAD_CASHBACK_IN_STORE, untilSignOut(doLoadCashbackInStore));
  yield* takeLatest(actions.getCashbackOfferRoutine.REQUEST, doGetCashbackOfferRequest);
  yield* takeLatest(actions.getCashbackStatusRoutine.REQUEST, doGetCashbackStatus);
  yield* takeLatest(actions.cashbackOptInRoutine.REQUEST, untilSignOut(doCashbackOptIn));
  yield* takeLatest(actions.cashbackOptOutRoutine.REQUEST, untilSignOut(doCashbackOptOut));
  yield* takeLatest(
    actions.getCashbackBalancesRoutine.REQUEST,
    untilSignOut(doGetCashbackBalancesRequest),
  );
  yield* takeLatest(actions.getCashbackCampaignsRoutine.REQUEST, doGetCashbackCampaignsRequest);
  // Each one costs earnings, for good.
  yield* takeLeading(
    actions.redeemCashbackPromotionRoutine.REQUEST,
    untilSignOut(doRedeemCashbackPromotionRequest),
  );
  yield* takeLatest(
    actions.getCashbackOffersByLocationRoutine.REQUEST,
    doGetCardOffersByLocationRequest,
  );
  yield* takeLatest(actions.PRELOAD_CASHBACK, untilSignOut(doPreloadCashback));
  yield* takeLatest(actions.HIDE_CASHBACK_SOFT_NOTIFICATION, doHideCashbackSoftNotification);
  yield* takeEvery(deviceActions.APP_DID_ENTER_FOREGROUND, doGetCashbackBalanceOnForeground);
  yield* takeLatest(actions.activateOfferRoutine.REQUEST, untilSignOut(doActivateOffer));
}
