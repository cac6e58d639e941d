/*
 * Starts the listeners for analytics and connects each action to the code that handles it.
 * analyticsRoot forks every generator in watchers, and each of these registers its listener.
 * Setups, conversions and the device report use takeLatest, so a repeated action replaces a run
 * still in progress. Single events use takeEvery, because each one counts and a later one must not
 * cancel an earlier one.
 */
import { analyticsActions } from '#/core/analytics/actions';
import { amplitudeClient } from '#/core/analytics/facade';
import { navigateToRouteRoutine } from '#/core/navigation/actions';
import type { Action } from '#/core/state/actions';
import { call, fork, select, takeEvery, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { USER_EMAIL_SET } from '#/features/comingIn/auth/actions';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { shouldLogAmplitudeEventsForLumoraCard } from '#/features/inStore/lumoraCard/selectors';
import { marketing } from '#/platform/measuring/marketing';
import { userLoginAnalytics, userRegistrationAnalytics } from './conversions';
import { profileAnalyticsSetup } from './identifyConsumer';
import { watchOutcomes } from './outcomes/sagas';
import { doPostPaidChannelEvent } from './paidChannelEvent';
import { doRouteNavigated } from './screenTracking';

function* preloadProfileAnalyticsSetup(): Saga {
  yield* takeLatest(
    analyticsActions.PRELOAD_PROFILE_ANALYTICS,
    untilSignOut(profileAnalyticsSetup),
  );
}

function* preloadUserRegistrationSetup(): Saga {
  yield* takeLatest(
    analyticsActions.PRELOAD_USER_REGISTRATION_ANALYTICS,
    userRegistrationAnalytics,
  );
}

function* postAuthUserLoginAnalytics(): Saga {
  yield* takeLatest(analyticsActions.POST_AUTH_USER_LOGIN_ANALYTICS, userLoginAnalytics);
}

function* postPaidChannelEvent(): Saga {
  // A second request cancels a report still in progress, which keeps two runs from both reading
  // the stored hash before either has written it.
  yield* takeLatest(analyticsActions.POST_PAID_CHANNEL_EVENT_REQUEST, doPostPaidChannelEvent);
}

const postAnalyticsEvent = ({
  eventName,
  eventProperties,
}: Action<typeof analyticsActions.POST_ANALYTICS_EVENT>) =>
  amplitudeClient.logEventWithProps(eventName, eventProperties);

function* watchPostAnalyticsEvent(): Saga {
  yield* takeEvery(analyticsActions.POST_ANALYTICS_EVENT, postAnalyticsEvent);
}

function* watchRoutes(): Saga {
  yield* takeEvery(navigateToRouteRoutine.TRIGGER, doRouteNavigated);
}

function* logLumoraCardEvent({
  eventName,
  properties,
}: Action<typeof analyticsActions.LOG_LUMORA_CARD_EVENT>): Saga {
  // The flag is asked for each event, so a change takes effect from the next event on. Events held
  // back here are dropped, not kept for later.
  if (!(yield* select(shouldLogAmplitudeEventsForLumoraCard))) return;
  amplitudeClient.logEventWithProps(eventName, properties);
}

function* watchLogLumoraCardEvent(): Saga {
  yield* takeEvery(analyticsActions.LOG_LUMORA_CARD_EVENT, logLumoraCardEvent);
}

function* doEmailSet({ userEmail }: Action<typeof USER_EMAIL_SET>): Saga {
  // Marketing's own address is the reference, so setting the same one again causes no call. An
  // empty address never clears the known one.
  const known = yield* call(() => marketing.getEmail());
  if (userEmail && userEmail !== known) marketing.setEmail(userEmail);
}

function* watchConsumerEmailSet(): Saga {
  yield* takeEvery(USER_EMAIL_SET, doEmailSet);
}

/**
 * A watcher runs only if it is listed here.
 */
const watchers = [
  preloadProfileAnalyticsSetup,
  preloadUserRegistrationSetup,
  postAuthUserLoginAnalytics,
  postPaidChannelEvent,
  watchPostAnalyticsEvent,
  watchRoutes,
  watchLogLumoraCardEvent,
  watchOutcomes,
  watchConsumerEmailSet,
];

export function* analyticsRoot(): Saga {
  // Forking doesn't wait for a watcher, so one that keeps running can't hold up those after it.
  for (const watcher of watchers) yield* fork(watcher);
}
