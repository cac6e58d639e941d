import { Keyboard } from 'react-native';

import { recordError } from '../../platform/crashLog';
import { analyticsTracker } from '../analytics/facade';
import { SessionNames, startTrace, stopTrace, type TraceHandle } from '../analytics/tracing';
import { openAppLoad } from '../auth/openAppLoad';
import { CREATE_PROFILE_SUCCESS } from '../consumer/actions';
import { getIsPrivacyScreenEnabled } from '../consumer/flagSelectors';
import { getRegistrationDirectlySystemPushPrompt } from '../featureFlags/fieldSelectors';
import { getRegistrationRedesignV1Enabled } from '../featureFlags/selectors';
import { t } from '../i18n/I18n';
import {
  POST_AUTH_FAILED,
  POST_AUTH_FINISHED,
  PRELOAD_FAILURE,
  PRELOAD_REQUEST,
  PRELOAD_SUCCESS,
} from '../launch/actions';
import { resetToLaunchRoute } from '../navigation/actions';
import { NavigationService } from '../navigation/NavigationService';
import { isUnbuilt } from '../navigation/routeTable';
import { startOnboardingPrivacyRoutine } from '../onboarding/actions';
import { registerNextStep } from '../register/actions';
import { all, call, put, race, select, take } from '../state/effects';
import { guard } from '../state/sagaHelpers';
import type { AnyAction, Saga } from '../state/types';
import { loginFailureRoutingHandler } from './failureRouting';
import { doPostAuthFinished } from './finishingSteps';
import { getFirstLaunchSkipEnabled, markFirstLogin } from './launches';
import { reportPromptFailure } from './promptHelpers';
import { doDirectlyPromptSystemPush, promptPushNotif } from './pushPrompts';
import {
  doPromptUserToEnableBiometrics,
  promptPinCode,
  promptQuickLoginOptions,
} from './quickLoginPrompts';

const trackSuccess = () =>
  analyticsTracker.fbTrackEvent('metric_launch_saga', { metric: 'success' });

function* preload(): Saga<AnyAction> {
  const [outcome] = yield* all([
    take([PRELOAD_SUCCESS, PRELOAD_FAILURE]),
    put({ type: PRELOAD_REQUEST }),
    call(openAppLoad),
    call(Keyboard.dismiss),
  ]);
  return outcome;
}

function* promptPrivacy(): Saga {
  const isEnabled = yield* select(getIsPrivacyScreenEnabled);
  if (!isEnabled || isUnbuilt('privacyPrompt')) return;
  yield* all([
    take(startOnboardingPrivacyRoutine.FULFILL),
    put(startOnboardingPrivacyRoutine.trigger({ creatingProfile: false })),
  ]);
}

function* showPrompts(): Saga {
  const isSkipped = yield* getFirstLaunchSkipEnabled();
  const isDirect = yield* select(getRegistrationDirectlySystemPushPrompt);
  yield* call(!isSkipped && isDirect ? doDirectlyPromptSystemPush : promptPushNotif);

  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  if (isRedesigned) {
    yield* call(promptQuickLoginOptions);
  } else {
    yield* call(doPromptUserToEnableBiometrics);
    yield* call(promptPinCode);
  }
  yield* call(promptPrivacy);
}

/** After the profile, its own steps start this sequence anew. */
export function* createProfile(): Saga {
  try {
    const { back } = yield* race({
      created: take(CREATE_PROFILE_SUCCESS),
      back: take('GO_BACK'),
    });
    if (!back) return;
    yield* put({ type: POST_AUTH_FINISHED });
    trackSuccess();
  } catch (error) {
    yield* reportPromptFailure('CREATE PROFILE', error);
  }
}

function* openProfileStep(): Saga {
  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  if (isRedesigned) yield* put(registerNextStep(3));
  yield* call(
    NavigationService.dispatch,
    resetToLaunchRoute(isRedesigned ? 'registrationContainer' : 'registerName'),
  );
  yield* call(createProfile);
}

function* finish(): Saga {
  // The reset to the tabs comes after this: whoever opens a screen on it has to let that pass first.
  yield* put({ type: POST_AUTH_FINISHED });
  stopTrace(SessionNames.appStart.appLoading);
  yield* call(doPostAuthFinished);
  trackSuccess();
}

function* fail(): Saga {
  yield* put({ type: POST_AUTH_FAILED, errorMessage: t('launch.postAuthFailed') });
  yield* call(loginFailureRoutingHandler);
}

function* runSequence(trace: TraceHandle): Saga {
  const { type, profileConfirmed } = yield* preload();
  if (type === PRELOAD_FAILURE) {
    trace.incrementMetric('post_auth_failed', 1);
    analyticsTracker.trackEvent('metric_launch_saga', {
      metric: 'failure_preload_in_doPostAuth_saga',
    });
    yield* call(fail);
  } else if (profileConfirmed) {
    yield* call(guard(markFirstLogin));
    yield* call(showPrompts);
    yield* call(finish);
  } else {
    yield* call(openProfileStep);
  }
}

/** What every login ends in: loading, the prompts that are due, then the tabs. */
export function* doPostAuth(): Saga {
  const trace = startTrace({ name: SessionNames.login.postAuth });
  try {
    yield* call(runSequence, trace);
  } catch (error) {
    trace.incrementMetric('post_auth_error', 1);
    analyticsTracker.fbTrackEvent('metric_launch_saga', {
      metric: `failure_post_auth_error_${String(error)}`,
    });
    recordError(new Error(`POST AUTH ERROR: ${String(error)}`));
    yield* call(fail);
  } finally {
    trace.stop();
  }
}
