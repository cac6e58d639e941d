import { all, fork, select, takeEvery, takeLatest } from 'redux-saga/effects';

import { marketing } from '../../platform/marketing';
import { analyticsActions } from '../analytics/actions';
import { amplitudeClient } from '../analytics/facade';
import { USER_EMAIL_SET } from '../auth/actions';
import { untilSignOut } from '../auth/untilSignOut';
import { shouldLogAmplitudeEventsForLumoraCard } from '../lumoraCard/selectors';
import { navigateToRouteRoutine } from '../navigation/actions';
import { guard } from '../state/sagaHelpers';
import type { AnyAction, Saga } from '../state/types';
import { userLoginAnalytics, userRegistrationAnalytics } from './conversions';
import { watchOutcomes } from './outcomes/sagas';
import { doPostPaidChannelEvent } from './paidChannelEvent';
import { profileAnalyticsSetup } from './profileSetup';
import { doRouteNavigated } from './screenTracking';

export function* preloadProfileAnalyticsSetup(): Saga {
  yield takeLatest(
    analyticsActions.PRELOAD_PROFILE_ANALYTICS,
    guard(untilSignOut(profileAnalyticsSetup)),
  );
}

export function* preloadUserRegistrationSetup(): Saga {
  yield takeLatest(
    analyticsActions.PRELOAD_USER_REGISTRATION_ANALYTICS,
    guard(userRegistrationAnalytics),
  );
}

export function* postAuthUserLoginAnalytics(): Saga {
  yield takeLatest(analyticsActions.POST_AUTH_USER_LOGIN_ANALYTICS, guard(userLoginAnalytics));
}

export function* postPaidChannelEvent(): Saga {
  yield takeLatest(analyticsActions.POST_PAID_CHANNEL_EVENT_REQUEST, guard(doPostPaidChannelEvent));
}

const postAnalyticsEvent = ({ eventName, eventProperties }: AnyAction) =>
  amplitudeClient.logEventWithProps(eventName, eventProperties);

export function* watchPostAnalyticsEvent(): Saga {
  yield takeEvery(analyticsActions.POST_ANALYTICS_EVENT, guard(postAnalyticsEvent));
}

function* watchRoutes(): Saga {
  yield takeEvery(navigateToRouteRoutine.TRIGGER, guard(doRouteNavigated));
}

function* logLumoraCardEvent({ eventName, properties }: AnyAction): Saga {
  if (!(yield select(shouldLogAmplitudeEventsForLumoraCard))) return;
  amplitudeClient.logEventWithProps(eventName, properties);
}

export function* watchLogLumoraCardEvent(): Saga {
  yield takeEvery(analyticsActions.LOG_LUMORA_CARD_EVENT, guard(logLumoraCardEvent));
}

function* doEmailSet({ userEmail }: AnyAction): Saga {
  const known: string | null = yield marketing.getEmail();
  if (userEmail && userEmail !== known) marketing.setEmail(userEmail);
}

function* watchConsumerEmailSet(): Saga {
  yield takeEvery(USER_EMAIL_SET, guard(doEmailSet));
}

export function* analyticsRoot(): Saga {
  yield all(
    [
      preloadProfileAnalyticsSetup,
      preloadUserRegistrationSetup,
      postAuthUserLoginAnalytics,
      postPaidChannelEvent,
      watchPostAnalyticsEvent,
      watchRoutes,
      watchLogLumoraCardEvent,
      watchOutcomes,
      watchConsumerEmailSet,
    ].map(watcher => fork(watcher)),
  );
}
