import { writeMark } from '#/core/helpers/marks';
import {
  MOBILE_API_PROXY_REQUEST,
  SHOP_DIRECTORY_AUTHORIZED_REQUEST,
} from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action, ActionType } from '#/core/state/actions';
import { call, put, select, takeEvery, takeLatest } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as actions from './actions';
import {
  HAS_SHOWN_GPC_SUCCESS_SCREEN,
  HAS_SHOWN_IN_APP_BROWSER_LOYALTY_OFFER_TOAST,
  HAS_SHOWN_OFFER_SHARING_TOOLTIP,
} from './constants';
import * as challenges from './flows/challenges';
import { doChangeEnrollment, doEnrollAndActivateOffers } from './flows/enrolment';
import * as offers from './flows/offers';
import { doShowLoyaltyToastOnOrderPayment } from './flows/paymentToast';
import { doGetLoyaltyStatus } from './flows/status';
import { getLoyaltyPersonalizedGiftCardsEnabled } from './selectors';

function* doGiftCardsRequest(): Saga {
  const isPersonalized = yield* select(getLoyaltyPersonalizedGiftCardsEnabled);
  yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: isPersonalized
      ? apiEndpoints.doFetchPersonalizedGiftCards
      : apiEndpoints.doFetchGiftCards,
    successType: actions.GET_GIFT_CARDS_SUCCESS,
    failureType: actions.GET_GIFT_CARDS_FAILURE,
  });
}

function* doGetNPUFEnrollment(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetNPUFEnrollmentRequest,
    successType: actions.GET_NPUF_ENROLLMENT_SUCCESS,
    failureType: actions.GET_NPUF_ENROLLMENT_FAILURE,
  });
}

function* doChangeNPUFEnrollment({
  enrollNPUF,
}: Action<typeof actions.CHANGE_NPUF_ENROLLMENT_REQUEST>): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doPutNPUFEnrollmentRequest,
    apiArgumentsArray: [enrollNPUF],
    successType: actions.CHANGE_NPUF_ENROLLMENT_SUCCESS,
    failureType: actions.CHANGE_NPUF_ENROLLMENT_FAILURE,
    changes: 'payDay',
  });
  // The change may have been taken, and its answer lost.
  if (outcome.type === actions.CHANGE_NPUF_ENROLLMENT_FAILURE) {
    yield* put(actions.getNPUFEnrollment());
  }
}

function* doGetSixtyDayQuestInfo(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doFetchSixtyDayQuestInfo,
    successType: actions.GET_SIXTY_DAY_QUEST_INFO_SUCCESS,
    failureType: actions.GET_SIXTY_DAY_QUEST_INFO_FAILURE,
  });
}

/** Remembers that a notice was dismissed. */
const rememberDismissal = (key: string) =>
  function* remember({ show }: { show: boolean }): Saga {
    if (!show) yield* call(writeMark, key, true);
  };

function* doUpdateShownGPCSuccessScreen({
  show,
}: Action<typeof actions.UPDATE_SHOWN_GPC_SUCCESS_SCREEN>): Saga {
  yield* call(writeMark, HAS_SHOWN_GPC_SUCCESS_SCREEN, show);
}

/** What follows an answer belongs to the consumer who asked. */
const watch = <Type extends ActionType>(type: Type, worker: (action: Action<Type>) => Saga) =>
  takeEvery(type, untilSignOut(worker));

export function* loyaltyRoot(): Saga {
  yield* watch(actions.GET_LOYALTY_STATUS_REQUEST, doGetLoyaltyStatus);
  yield* watch(actions.CHANGE_ENROLLMENT_REQUEST, doChangeEnrollment);
  yield* watch(actions.GET_OFFERS_REQUEST, offers.doGetOffersRequest);
  yield* watch(actions.GET_NUVRA_AFFILIATE_OFFERS_REQUEST, offers.doGetNuvraAffiliateOffersRequest);
  // Each answer tells of all offers: a late one would undo the claim after it.
  yield* watch(actions.ACTIVATE_OFFERS_REQUEST, claim =>
    inTurn('claims', offers.doActivateOffersRequest(claim)),
  );
  yield* watch(actions.GET_GIFT_CARDS_REQUEST, doGiftCardsRequest);
  yield* watch(actions.UPDATE_HUB_TUTORIAL, offers.doUpdateHubTutorial);
  yield* watch(actions.GET_NPUF_ENROLLMENT_REQUEST, doGetNPUFEnrollment);
  yield* watch(actions.CHANGE_NPUF_ENROLLMENT_REQUEST, doChangeNPUFEnrollment);
  yield* watch(actions.SHOW_LOYALTY_TOAST_ON_ORDER_PAYMENT, doShowLoyaltyToastOnOrderPayment);
  yield* watch(actions.ENROLL_AND_ACTIVATE_OFFERS, doEnrollAndActivateOffers);
  yield* watch(
    actions.UPDATE_SHOW_IN_APP_BROWSER_OFFER_TOAST,
    rememberDismissal(HAS_SHOWN_IN_APP_BROWSER_LOYALTY_OFFER_TOAST),
  );
  yield* watch(
    actions.UPDATE_SHOW_OFFER_SHARING_TOOLTIP,
    rememberDismissal(HAS_SHOWN_OFFER_SHARING_TOOLTIP),
  );
  yield* watch(actions.GET_LOYALTY_GPC_REQUEST, challenges.doGetLoyaltyGPC);
  yield* watch(actions.GPC_OPT_IN_REQUEST, challenges.doGPCUserOptIn);
  yield* watch(actions.GO_TO_GPC_SCREEN, challenges.doGoToGPCScreen);
  yield* watch(actions.UPDATE_SHOWN_GPC_SUCCESS_SCREEN, doUpdateShownGPCSuccessScreen);
  yield* takeLatest(actions.GET_GPC_TEAM_REQUEST, untilSignOut(challenges.doGetGPCTeam));
  yield* watch(actions.GET_SIXTY_DAY_QUEST_INFO_REQUEST, doGetSixtyDayQuestInfo);
  yield* watch(actions.GPC_SHARED_INVITE_REQUEST, challenges.doGPCSharedInvite);
}
