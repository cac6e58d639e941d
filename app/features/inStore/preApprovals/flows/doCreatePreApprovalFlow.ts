import { isRefusal } from '#/core/errors/isRefusal';
import { NavigationService } from '#/core/navigation/NavigationService';
import { watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { shieldHelper } from '#/core/requests/shieldHelper';
import { removeAllToasts } from '#/core/sharedComponents/toast/actions';
import { call, put, select } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import { getIsProfileConfirmed } from '#/features/account/consumer/selectors';
import { showWalletToPayInStore } from '#/features/inStore/lumoraCard/actions';
import { isScanRequired } from '#/features/paying/cards/cardErrors';
import { getPreferredPaymentMethod } from '#/features/paying/cards/getPreferredPaymentMethod';
import { getSeonDeviceInfo, getThreatmetrixSessionId } from '#/features/service/device/selectors';
import { recordError } from '#/platform/measuring/crashLog';
import * as actions from '../actions';
import type { InStorePaymentMethod } from '../types';
import { doGetCurrentPreApproval } from './doGetCurrentPreApproval';
import { ensureSummary } from './summary';
import { tellOfError } from './tellOfError';
import { tokenize } from './tokenize';

function* checkProfileConfirmed(): Saga<boolean> {
  if (yield* select(getIsProfileConfirmed)) return true;
  // Like a refusal of the back-end: any other failure gets the default text.
  const error = { error: 412, json: { errorCode: 'profile_not_confirmed' } };
  yield* put(actions.createPreApprovalFailure(error));
  yield* tellOfError();
  return false;
}

function* handleFailure(error: unknown, hasLeft: () => boolean): Saga {
  if (isScanRequired(error) && !hasLeft()) {
    NavigationService.navigate('cardScan', {
      logPrams: {
        currentScreen: 'POS Card - In Store Checkout',
        triggerContext: 'Pay in store press',
      },
    });
    return;
  }
  yield* tellOfError({ ctaClearsError: true });

  if (isRefusal(error)) return;
  // Only the answer may have been lost: the summary is spent then, and the pre-approval stands.
  yield* put(actions.clearPreApprovalSummary());
  yield* doGetCurrentPreApproval();
}

function* createPreApprovalRequest(
  summaryId: string,
  method: InStorePaymentMethod,
  hasLeft: () => boolean,
): Saga {
  const outcome = yield* request({
    apiFunction: apiEndpoints.doCreatePreApprovalRequest,
    apiArgumentsArray: [
      yield* select(getThreatmetrixSessionId),
      summaryId,
      yield* select(getSeonDeviceInfo),
      yield* call(shieldHelper.getHeaders),
    ],
    successType: actions.CREATE_PRE_APPROVAL_SUCCESS,
    failureType: actions.CREATE_PRE_APPROVAL_FAILURE,
    changes: 'preApprovals',
  });
  if (outcome.type === actions.CREATE_PRE_APPROVAL_FAILURE) {
    yield* handleFailure(outcome.error, hasLeft);
    return;
  }
  yield* put(actions.countdownPreApprovalExpiry(outcome.data));
  if (method === 'CREDIT_CARD' && !hasLeft()) yield* put(showWalletToPayInStore());
}

/** Whether it came as far as the request. */
function* create(hasLeft: () => boolean): Saga<boolean> {
  if (!(yield* checkProfileConfirmed())) return false;
  const summary = yield* ensureSummary();
  const method = yield* select(getPreferredPaymentMethod);
  if (!summary || !(yield* tokenize(summary, method, hasLeft))) return false;
  yield* createPreApprovalRequest(summary.id, method, hasLeft);
  return true;
}

/** Always ends with one of its two outcomes: the pay button and a cancel wait for that. */
export function* doCreatePreApprovalFlow(): Saga {
  const hasLeft = watchLeaving();
  // The lasting notice of an earlier try would pass for the outcome of this one, which queues behind it.
  yield* put(removeAllToasts());
  try {
    yield* put(
      (yield* inTurn('payments', create(hasLeft)))
        ? actions.createPreApprovalFlowSuccess()
        : actions.createPreApprovalFlowFailure(),
    );
  } catch (error) {
    recordError(error);
    yield* tellOfError();
    yield* put(actions.createPreApprovalFlowFailure(error));
  }
}
