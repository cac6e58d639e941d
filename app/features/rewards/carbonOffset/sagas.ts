import { amplitudeClient } from '#/core/analytics/facade';
import { readMark, writeMark } from '#/core/helpers/marks';
import { t } from '#/core/i18n/I18n';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { call, delay, put, select, takeEvery, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as actions from './actions';
import {
  HAS_SHOWN_CARBON_OFFSET_INFO_BOTTOM_SHEET,
  PATCH_ORDER_PAYER,
  PENDING_PATCH_ORDER_POST,
} from './marks';
import { getCarbonOffsetEnabled } from './selectors';

/** What the back-end needs to count an order. */
const STATUS_DELAY = 1000;

function* doCheckCarbonOffsetInfoStatus(): Saga {
  if (yield* call(readMark, HAS_SHOWN_CARBON_OFFSET_INFO_BOTTOM_SHEET)) return;
  yield* put(actions.updateShowCarbonOffsetInfoBottomSheet(true));
  yield* call(writeMark, HAS_SHOWN_CARBON_OFFSET_INFO_BOTTOM_SHEET, true);
}

function* doFetchPatchProjects(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doFetchCarbonOffsetPatchProjects,
    successType: actions.GET_PATCH_PROJECTS_SUCCESS,
    failureType: actions.GET_PATCH_PROJECTS_FAILURE,
  });
}

function* doFetchCarbonOffsetStatus(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doFetchCarbonOffsetStatus,
    successType: actions.GET_CARBON_OFFSET_STATUS_SUCCESS,
    failureType: actions.GET_CARBON_OFFSET_STATUS_FAILURE,
    reads: ['carbonOffset', 'orders'],
  });
}

/** Tells the back-end to look for the partner's order. After a failure the mark stays, for the next check. */
function* doSendPatchOrderDetails(
  action: Action<typeof actions.SEND_PATCH_ORDER_DETAILS_REQUEST>,
): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doSendCarbonOffsetPatchOrder,
    successType: actions.SEND_PATCH_ORDER_DETAILS_SUCCESS,
    failureType: actions.SEND_PATCH_ORDER_DETAILS_FAILURE,
    changes: 'carbonOffset',
  });
  if (outcome.type === actions.SEND_PATCH_ORDER_DETAILS_FAILURE) return;

  amplitudeClient.logEvent('Carbon Offset - Successful Purchase');
  yield* call(writeMark, PENDING_PATCH_ORDER_POST, false);
  if (action.showToast) {
    yield* put(
      showToast({
        type: 'SUCCESS',
        headline: t('carbonOffset.patchCheckout.successToastHeadline'),
        content: t('carbonOffset.patchCheckout.successToastBody'),
      }),
    );
  }
  const isEnabled = yield* select(getCarbonOffsetEnabled);
  yield* delay(STATUS_DELAY);
  yield* put(actions.getCarbonOffsetStatus(isEnabled));
}

/**
 * Also after a start: the phone may have ended the app while the consumer was at the partner's. What somebody else has
 * paid waits until they are back, as a report counts for who is signed in.
 */
export function* doReportLeftCheckout(): Saga {
  if ((yield* call(readMark, PENDING_PATCH_ORDER_POST)) !== 'true') return;
  const payer = yield* call(readMark, PATCH_ORDER_PAYER);
  if (!payer || payer === (yield* select(getConsumerId)))
    yield* put(actions.sendPatchOrderDetails(false));
}

export function* carbonOffsetRoot(): Saga {
  yield* takeLatest(
    actions.CHECK_SHOW_CARBON_OFFSET_INFO_BOTTOM_SHEET,
    doCheckCarbonOffsetInfoStatus,
  );
  yield* takeEvery(actions.GET_PATCH_PROJECTS_REQUEST, doFetchPatchProjects);
  yield* takeLatest(actions.GET_CARBON_OFFSET_STATUS_REQUEST, doFetchCarbonOffsetStatus);
  yield* takeEvery(actions.REPORT_LEFT_CHECKOUT, doReportLeftCheckout);
  yield* takeEvery(actions.SEND_PATCH_ORDER_DETAILS_REQUEST, untilSignOut(doSendPatchOrderDetails));
}
