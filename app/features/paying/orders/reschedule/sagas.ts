import { amplitudeClient } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { goBackFrom, isOnShow } from '#/core/navigation/goBackFrom';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LUMORA_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { put, race, select, take, takeEvery, takeLatest } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import * as actions from '../actions';
import { earliestFirst } from '../byDate';
import { reloadOwed } from '../payment/flows/reloadStates';
import { runOrderFlow } from '../payment/flows/runOrderFlow';
import { getCurrentOrderId, getOrdersState } from '../selectors';
import type { OrderId } from '../types';
import { isKnownReason } from './reasons';

const FINISHED = 'Order - Finished Change Schedule - V2';
const DATE_SCREEN = 'paymentReschedulerNew';
const UNAVAILABLE_SCREEN = 'paymentReschedulingUnavailableNew';

/** Gives the back-end's code. */
const logRefusal = (failure: unknown) => {
  const code = asApiError(failure).json?.errorCode?.toString();
  amplitudeClient.logEventWithProps(FINISHED, { success: false, reason_code: code });
  return code;
};

/** There is no current order while its instalments load. */
const getOrderIdOf = (state: RootState, scheduleId: number) => {
  const { paymentSchedules, owingPaymentSchedules } = getOrdersState(state);
  const schedule = paymentSchedules[scheduleId] ?? owingPaymentSchedules[scheduleId];
  return schedule?.orderId ?? getCurrentOrderId(state);
};

function* doPaymentRescheduleAvailabilityCheck({
  nextPayment,
  orderTitle: backTitle,
}: Action<typeof actions.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST>): Saga {
  const isRepeat = isOnShow(DATE_SCREEN);
  const { outcome } = yield* race({
    outcome: request({
      type: LUMORA_REQUEST,
      apiFunction: apiEndpoints.doCheckCanChangePaymentDate,
      apiArgumentsArray: [nextPayment.id],
      successType: actions.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_SUCCESS,
      failureType: actions.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_FAILURE,
    }),
    // A check that a move has overtaken may be refused because of that very move.
    moved: take(actions.PAYMENT_RESCHEDULE_DATE_REQUEST),
  });
  if (!outcome || (isRepeat && !isOnShow(DATE_SCREEN))) return;

  const isOffered = outcome.type === actions.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_SUCCESS;
  const days = (isOffered && outcome.data?.newPaymentDateOptions) || [];
  if (days.length > 0) {
    // `new Date` would read a day as midnight in Greenwich: the day before, in America.
    const paymentDateOptions = days.map(day => dayjs(day).toDate()).toSorted(earliestFirst);
    NavigationService.navigate(DATE_SCREEN, { paymentDateOptions, nextPayment, backTitle });
    return;
  }

  const error = logRefusal(isOffered ? undefined : outcome.error);
  const params = { orderId: nextPayment.orderId, error, backTitle };
  // Left below, the date screen would check again on the way back, and be refused again.
  if (isRepeat) NavigationService.replace(UNAVAILABLE_SCREEN, params);
  else NavigationService.navigate(UNAVAILABLE_SCREEN, params);
}

function* movePayment(
  orderId: OrderId,
  { paymentScheduleId, newPaymentDate }: Action<typeof actions.PAYMENT_RESCHEDULE_DATE_REQUEST>,
): Saga {
  const outcome = yield* request({
    type: LUMORA_REQUEST,
    apiFunction: apiEndpoints.doChangePaymentDate,
    apiArgumentsArray: [paymentScheduleId, newPaymentDate],
    successType: actions.PAYMENT_RESCHEDULE_DATE_REQUEST_SUCCESS,
    failureType: actions.PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE,
    changes: 'orders',
  });

  if (outcome.type === actions.PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE) {
    const error = logRefusal(outcome.error);
    NavigationService.navigate(UNAVAILABLE_SCREEN, { orderId, error });
    // The date may have moved although the answer was lost.
    if (!isKnownReason(error)) yield* reloadOwed(orderId);
    return;
  }

  yield* reloadOwed(orderId);
  amplitudeClient.logEventWithProps(FINISHED, { success: true });
  goBackFrom(DATE_SCREEN);
  yield* put(showToast({ content: t('orders.toast.paymentRescheduled'), type: 'SUCCESS' }));
}

function* doPaymentReschedule(
  requested: Action<typeof actions.PAYMENT_RESCHEDULE_DATE_REQUEST>,
): Saga {
  const orderId = yield* select(getOrderIdOf, requested.paymentScheduleId);
  if (orderId) yield* runOrderFlow(orderId, movePayment(orderId, requested));
}

export function* watchRescheduling(): Saga {
  yield* takeLatest(
    actions.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST,
    doPaymentRescheduleAvailabilityCheck,
  );
  yield* takeEvery(actions.PAYMENT_RESCHEDULE_DATE_REQUEST, doPaymentReschedule);
}
