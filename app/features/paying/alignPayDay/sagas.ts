import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { ask, put, select, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { createConsumerTag, updateConsumerTag } from '#/features/account/consumer/actions';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import {
  GET_ALIGN_PAY_DAY,
  GET_ALIGN_PAY_DAY_FAILURE,
  GET_ALIGN_PAY_DAY_SUCCESS,
  getAlignPayDay,
  SET_ALIGN_PAY_DAY,
  SET_ALIGN_PAY_DAY_FAILURE,
  SET_ALIGN_PAY_DAY_SUCCESS,
} from './actions';
import { HAS_USED_ALIGN_PAY_DAY } from './constants';
import type { PayDay } from './types';
import { getWeekdayName } from './weekdays';

function* doGetAlignPayDay(): Saga {
  yield* request({
    apiFunction: apiEndpoints.doGetAlignPayDay,
    successType: GET_ALIGN_PAY_DAY_SUCCESS,
    failureType: GET_ALIGN_PAY_DAY_FAILURE,
    reads: 'payDay',
  });
}

const logOutcome = (day: PayDay | null, status: 'success' | 'fail') =>
  day
    ? amplitudeClient.logEventWithProps(analyticsEventNames.SET_PREFERRED_DAY_BUTTON_CLICKED, {
        preferredDay: day,
        status,
      })
    : amplitudeClient.logEventWithProps(analyticsEventNames.TURNOFF_BUTTON_CLICKED, { status });

const describe = (day: PayDay | null) =>
  day
    ? `${t('consumer.alignPayDay.done.subTitle')} ${getWeekdayName(day)}.`
    : t('consumer.alignPayDay.success');

function* markAsUsed(): Saga {
  const tags = yield* select(state => state.consumer.tags.data);
  const hasTag = tags?.some(({ key }) => key === HAS_USED_ALIGN_PAY_DAY);
  const writeTag = hasTag ? updateConsumerTag : createConsumerTag;
  yield* put(writeTag({ name: HAS_USED_ALIGN_PAY_DAY, data: 'true' }));
}

function* doSetAlignPayDay({ day }: Action<typeof SET_ALIGN_PAY_DAY>): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* request({
    apiFunction: apiEndpoints.doSetAlignPayDay,
    apiArgumentsArray: [day],
    successType: SET_ALIGN_PAY_DAY_SUCCESS,
    failureType: SET_ALIGN_PAY_DAY_FAILURE,
    changes: 'payDay',
    readBack: {
      load: () => ask(getAlignPayDay(), GET_ALIGN_PAY_DAY_SUCCESS),
      find: ({ alignPayDay }) => (alignPayDay.get.data?.preferredPaymentDay ?? null) === day,
    },
  });
  // Who has gone on to something else, be it another day, is told by toast.
  const isAwaited = !hasLeft();
  if (outcome.type === SET_ALIGN_PAY_DAY_FAILURE) {
    logOutcome(day, 'fail');
    if (isAwaited) NavigationService.navigate('alignPayDayError');
    else yield* put(showToast({ content: t('errors.default'), type: 'FAILURE' }));
    return;
  }

  logOutcome(day, 'success');
  yield* put(getAlignPayDay());
  if (day) yield* markAsUsed();
  if (day && isAwaited) {
    NavigationService.navigate('alignPayDayDone', { day });
    return;
  }
  if (isAwaited) NavigationService.navigate('paymentMethods');
  yield* put(showToast({ content: describe(day), type: 'SUCCESS' }));
}

export function* alignPayDayRoot(): Saga {
  yield* takeLatest(SET_ALIGN_PAY_DAY, untilSignOut(doSetAlignPayDay));
  yield* takeLatest(GET_ALIGN_PAY_DAY, doGetAlignPayDay);
}
