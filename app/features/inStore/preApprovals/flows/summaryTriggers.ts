import { getLumoraCardEnabled } from '#/core/featureFlags/selectors';
import { delay, put, race, select, take, takeAnybodys } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import {
  FETCH_CONSUMER_IDENTITIES_FAILURE,
  FETCH_CONSUMER_IDENTITIES_SUCCESS,
  FINISH_ID_CHECK_WORKFLOW,
  startIdCheckWorkflow,
} from '#/features/comingIn/idCheck/actions';
import { getIsIdNotRequired, getIsIdVerified } from '#/features/comingIn/idCheck/selectors';
import { getIsLumoraCardAdded } from '#/features/inStore/lumoraCard/selectors';
import { deviceActions } from '#/features/service/device/actions';
import { getDeviceConnection } from '#/features/service/device/selectors';
import {
  getPreApprovalSummaryFlowCompleted,
  INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW as ASKED,
  PRE_FETCH_PRE_APPROVAL_SUMMARY_FLOW as PREFETCH,
} from '../actions';
import { doGetCurrentPreApproval } from './doGetCurrentPreApproval';
import { ensureSummary } from './summary';

const IDENTITIES_TIMEOUT = 30_000;

export const SUMMARY_TRIGGERS = [ASKED, PREFETCH, deviceActions.APP_DID_ENTER_FOREGROUND] as const;

const getIsIdentityKnown = (state: RootState) =>
  getIsIdVerified(state) || getIsIdNotRequired(state);

const getMayFetchUnasked = (state: RootState) =>
  getIsAuthenticated(state) &&
  getLumoraCardEnabled(state) &&
  getIsIdentityKnown(state) &&
  Boolean(getDeviceConnection(state).isConnected) &&
  getIsLumoraCardAdded(state);

/** A check that passes doesn't count for this run: the screen asks again when the status changes. */
function* doPreConditionCheck(): Saga<boolean> {
  if (yield* select(getIsIdentityKnown)) return true;
  yield* put(startIdCheckWorkflow('PRE_BARCODE_CREATION'));
  yield* take(FINISH_ID_CHECK_WORKFLOW);
  return false;
}

function* doInitiateGetPreApprovalSummaryFlow(): Saga {
  try {
    if ((yield* doPreConditionCheck()) && !(yield* doGetCurrentPreApproval()))
      yield* ensureSummary();
  } finally {
    yield* put(getPreApprovalSummaryFlowCompleted());
  }
}

/** Whether a screen asked meanwhile: it doesn't wait for an answer that has mostly come before. */
function* waitForIdentities(): Saga<boolean> {
  const { seen } = yield* race({
    seen: takeAnybodys([
      FETCH_CONSUMER_IDENTITIES_SUCCESS,
      FETCH_CONSUMER_IDENTITIES_FAILURE,
      ASKED,
    ]),
    timeout: delay(IDENTITIES_TIMEOUT),
  });
  return seen?.type === ASKED;
}

export function* doGetSummaryIfDue({ type }: { type: (typeof SUMMARY_TRIGGERS)[number] }): Saga {
  const isAsked = type === PREFETCH ? yield* waitForIdentities() : type === ASKED;
  if (isAsked || (yield* select(getMayFetchUnasked))) {
    yield* doInitiateGetPreApprovalSummaryFlow();
  }
}
