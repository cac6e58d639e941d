import { amplitudeClient } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, isOnShow } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { put, race, select, take, takeEvery, takeLatest } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import * as actions from '../actions';
import { earliestFirst } from '../byDate';
import { choosingDate, viewing } from '../payment/flows/paymentScreens';
import { reloadOwed } from '../payment/flows/reloadStates';
import { runOrderFlow } from '../payment/flows/runOrderFlow';
import { getCurrentOrderId, getOrdersState } from '../selectors';
import { tellOf } from '../tellOf';
import type { OrderId } from '../types';

const FINISHED = 'Order - Finished Change Schedule - V2';
const DATE_SCREEN = 'paymentReschedulerNew';
const UNAVAILABLE_SCREEN = 'paymentReschedulingUnavailableNew';

type Move = Action<typeof actions.PAYMENT_RESCHEDULE_DATE_REQUEST>;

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
  const { orderId } = nextPayment;
  const isRepeat = isOnShow(choosingDate(orderId));
  const askedFrom = isRepeat ? choosingDate(orderId) : viewing(orderId);
  const { outcome } = yield* race({
    outcome: request({
      apiFunction: apiEndpoints.doCheckCanChangePaymentDate,
      apiArgumentsArray: [nextPayment.id],
      successType: actions.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_SUCCESS,
      failureType: actions.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_FAILURE,
    }),
    // A check that a move has overtaken may be refused because of that very move.
    moved: take(actions.PAYMENT_RESCHEDULE_DATE_REQUEST),
  });
  if (!outcome) return;

  const isOffered = outcome.type === actions.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST_SUCCESS;
  const days = (isOffered && outcome.data?.newPaymentDateOptions) || [];
  const error = days.length > 0 ? undefined : logRefusal(isOffered ? undefined : outcome.error);
  if (!isOnShow(askedFrom)) return;
  if (days.length > 0) {
    // `new Date` would read a day as midnight in Greenwich: the day before, in America.
    const paymentDateOptions = days.map(day => dayjs(day).toDate()).toSorted(earliestFirst);
    NavigationService.navigate(DATE_SCREEN, { paymentDateOptions, nextPayment, backTitle });
    return;
  }

  const params = { orderId, error, backTitle };
  // Left below, the date screen would check again on the way back, and be refused again.
  if (isRepeat) NavigationService.replace(UNAVAILABLE_SCREEN, params);
  else NavigationService.navigate(UNAVAILABLE_SCREEN, params);
}

const isDueOn = (state: RootState, { paymentScheduleId, newPaymentDate }: Move) => {
  const { dueDate } = getOrdersState(state).paymentSchedules[paymentScheduleId] ?? {};
  return dayjs(dueDate).format('YYYY-MM-DD') === newPaymentDate;
};

function* movePayment(orderId: OrderId, move: Move): Saga {
  const outcome = yield* request({
    apiFunction: apiEndpoints.doChangePaymentDate,
    apiArgumentsArray: [move.paymentScheduleId, move.newPaymentDate],
    successType: actions.PAYMENT_RESCHEDULE_DATE_REQUEST_SUCCESS,
    failureType: actions.PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE,
    changes: 'orders',
    readBack: { load: () => reloadOwed(orderId), find: state => isDueOn(state, move) },
  });

  if (outcome.type === actions.PAYMENT_RESCHEDULE_DATE_REQUEST_FAILURE) {
    const error = logRefusal(outcome.error);
    if (isOnShow(choosingDate(orderId))) {
      NavigationService.navigate(UNAVAILABLE_SCREEN, { orderId, error });
    } else {
      const text = t('orders.paymentReschedulingUnavailable.subheader');
      yield* put(showToast({ content: yield* tellOf(orderId, text), type: 'FAILURE' }));
    }
    return;
  }

  yield* reloadOwed(orderId);
  amplitudeClient.logEventWithProps(FINISHED, { success: true });
  closeScreens(choosingDate(orderId));
  const content = yield* tellOf(orderId, t('orders.toast.paymentRescheduled'));
  yield* put(showToast({ content, type: 'SUCCESS' }));
}

function* doPaymentReschedule(move: Move): Saga {
  const orderId = yield* select(getOrderIdOf, move.paymentScheduleId);
  if (orderId) yield* runOrderFlow(orderId, movePayment(orderId, move));
}

export function* watchRescheduling(): Saga {
  yield* takeLatest(
    actions.PAYMENT_RESCHEDULE_AVAILABILITY_REQUEST,
    doPaymentRescheduleAvailabilityCheck,
  );
  yield* takeEvery(actions.PAYMENT_RESCHEDULE_DATE_REQUEST, doPaymentReschedule);
}
