import {
  CASHBACK_ENROLLED_PENDING,
  HAS_SHOWN_CASHBACK_SOFT_NOTIFICATION,
  SHOULD_SHOW_CASHBACK_READY_TOAST,
} from '#/core/constants/storageKeys';
import { asApiError } from '#/core/errors/asApiError';
import { isRefusal } from '#/core/errors/isRefusal';
import { getCashbackGeneralAvailabilityEnabled } from '#/core/featureFlags/selectors';
import { readMark, removeMark, writeMark } from '#/core/helpers/marks';
import { NavigationService } from '#/core/navigation/NavigationService';
import { watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { routineRequest } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { ask, call, put, select, selectState, until } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  addNotificationItem,
  removeChannelNotifications,
} from '#/features/account/notices/actions';
import { getMembershipStatus } from '#/features/rewards/membership/selectors';
import { captureException } from '#/platform/measuring/crashReporting';
import {
  cashbackOptInRoutine,
  cashbackOptOutRoutine,
  getCashbackStatusRoutine,
  updateCashbackLoaded,
} from '../actions';
import {
  getCashbackOptInStatus,
  getIsCashbackEnabled,
  getIsEnrolled,
  getIsHoldout,
  getIsNotEnrolled,
} from '../selectors';
import { tellFailure, tellOffersReady, tellSuccess } from '../toasts';
import { CASHBACK_STATUS } from '../types';

const { ENROLLED, ENROLLED_PENDING } = CASHBACK_STATUS;

export function* doGetCashbackStatus(): Saga {
  yield* routineRequest({
    routine: getCashbackStatusRoutine,
    apiFunction: apiEndpoints.doGetCashbackStatusRequest,
    reads: 'cashback',
  });
}

/**
 * After a log-in. The card tab gets its dot when offers have become ready, or to invite the consumer to join. Before
 * they are there for everybody, only members have them, and who is one is known a little later.
 */
export function* doPreloadCashback(): Saga {
  yield* ask(getCashbackStatusRoutine.request(), [
    getCashbackStatusRoutine.SUCCESS,
    getCashbackStatusRoutine.FAILURE,
  ]);

  if (!(yield* select(getCashbackGeneralAvailabilityEnabled)))
    yield* until(seen => getMembershipStatus(seen) !== null);
  const state = yield* selectState();
  if (!getIsCashbackEnabled(state)) return;
  if (getCashbackOptInStatus(state) === ENROLLED_PENDING) {
    yield* call(writeMark, CASHBACK_ENROLLED_PENDING);
  } else if (getIsEnrolled(state) && (yield* call(readMark, CASHBACK_ENROLLED_PENDING))) {
    yield* put(addNotificationItem({ channel: 'in-store' }));
    yield* call(writeMark, SHOULD_SHOW_CASHBACK_READY_TOAST);
    yield* call(removeMark, CASHBACK_ENROLLED_PENDING);
  } else if (
    getIsNotEnrolled(state) &&
    !(yield* call(readMark, HAS_SHOWN_CASHBACK_SOFT_NOTIFICATION))
  ) {
    yield* put(addNotificationItem({ channel: 'in-store' }));
  }
}

function* tellWhenReady(): Saga {
  if (!(yield* call(readMark, SHOULD_SHOW_CASHBACK_READY_TOAST))) return;
  yield* put(tellOffersReady());
  yield* call(removeMark, SHOULD_SHOW_CASHBACK_READY_TOAST);
}

/** Whether the back-end took the consumer in. */
function* join(): Saga<boolean> {
  const question = cashbackOptInRoutine.request({ shouldShowErrorOnFailure: false });
  const outcome = yield* ask(question, [
    cashbackOptInRoutine.SUCCESS,
    cashbackOptInRoutine.FAILURE,
  ]);
  if (outcome.type === cashbackOptInRoutine.FAILURE) return false;
  const status = outcome.payload.data?.status;
  return status === ENROLLED || status === ENROLLED_PENDING;
}

/**
 * The card tab shows a loader until this has ended, or until the modal that it opens is closed. Who has left it
 * meanwhile hears on their next visit that they have joined.
 */
export function* doLoadCashbackInStore(): Saga {
  const hasLeft = watchLeaving();
  let hasJoined = false;
  try {
    const state = yield* selectState();
    if (getIsNotEnrolled(state) && !getIsHoldout(state)) hasJoined = yield* join();
    else yield* tellWhenReady();
  } catch (error) {
    captureException(error);
  }
  if (!hasJoined) yield* put(updateCashbackLoaded());
  else if (!hasLeft()) NavigationService.navigate('cashbackOptInModal');
  else if (yield* select(getIsEnrolled)) yield* call(writeMark, SHOULD_SHOW_CASHBACK_READY_TOAST);
}

export function* doCashbackOptIn({
  payload: { shouldShowErrorOnFailure },
}: Action<typeof cashbackOptInRoutine.REQUEST>): Saga {
  const outcome = yield* routineRequest({
    routine: cashbackOptInRoutine,
    apiFunction: apiEndpoints.doCashbackOptInRequest,
    changes: 'cashback',
  });
  if (outcome.type === cashbackOptInRoutine.FAILURE) {
    if (shouldShowErrorOnFailure) yield* put(tellFailure('cashback.optIn.toast.error'));
    // A lost connection leaves nothing to tell.
    if (asApiError(outcome.payload).json) captureException(outcome.payload);
  } else if ((yield* select(getCashbackOptInStatus)) === ENROLLED_PENDING) {
    yield* call(writeMark, CASHBACK_ENROLLED_PENDING);
  }
}

export function* doCashbackOptOut(): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* routineRequest({
    routine: cashbackOptOutRoutine,
    apiFunction: apiEndpoints.doCashbackOptOutRequest,
    changes: 'cashback',
  });
  if (outcome.type === cashbackOptOutRoutine.FAILURE) {
    yield* put(tellFailure('cashback.optOut.toast.error'));
    // The consumer may have left all the same, and lost their earnings.
    if (!isRefusal(outcome.payload)) yield* put(getCashbackStatusRoutine.request());
  } else if (hasLeft()) {
    yield* put(updateCashbackLoaded());
    yield* put(tellSuccess('cashback.optOut.confirmed.title'));
  } else {
    NavigationService.navigate('cashbackOptOutConfirmed');
  }
}

export function* doHideCashbackSoftNotification(): Saga {
  yield* put(removeChannelNotifications('in-store'));
  yield* call(writeMark, HAS_SHOWN_CASHBACK_SOFT_NOTIFICATION);
}
