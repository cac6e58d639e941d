import { Keyboard } from 'react-native';

import { analyticsTracker } from '#/core/analytics/facade';
import { SessionNames, startTrace, stopTrace, type TraceHandle } from '#/core/analytics/tracing';
import { t } from '#/core/i18n/I18n';
import { ask, call, put, takeAnybodys } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { CREATE_PROFILE_SUCCESS } from '#/features/account/consumer/actions';
import { openAppLoad } from '#/features/comingIn/auth/openAppLoad';
import {
  POST_AUTH_FAILED,
  POST_AUTH_FINISHED,
  PRELOAD_FAILURE,
  PRELOAD_REQUEST,
  PRELOAD_SUCCESS,
} from '#/features/comingIn/launch/actions';
import { promptPrivacy } from '#/features/comingIn/onboarding/privacyPrompt';
import { showProfileStep } from '#/features/comingIn/register/showProfileStep';
import { zendeskClient } from '#/features/service/helpCentre/zendeskClient';
import { recordError } from '#/platform/measuring/crashLog';
import { errorText } from '#/platform/measuring/errorText';
import { marketing } from '#/platform/measuring/marketing';
import { loginFailureRoutingHandler } from './backToLogIn';
import { doPostAuthFinished } from './finishingSteps';
import { markFirstLogin } from './promptDelay';
import { promptForPush } from './pushPrompts';
import { promptForQuickLogin } from './quickLoginPrompts';
import { trackSuccess } from './trackSuccess';

/** In the order in which the consumer meets them. Each knows whether it is due. */
const PROMPTS = [promptForPush, promptForQuickLogin, promptPrivacy];

function* preload() {
  yield* call(openAppLoad);
  Keyboard.dismiss();
  return yield* ask({ type: PRELOAD_REQUEST }, [PRELOAD_SUCCESS, PRELOAD_FAILURE]);
}

function* finish(): Saga {
  // The reset to the tabs comes after this: whoever opens a screen on it has to let that pass first.
  yield* put({ type: POST_AUTH_FINISHED });
  stopTrace(SessionNames.appStart.appLoading);
  // Paused since the app was left, or since the phone looked for a face.
  marketing.setAutoDisplayPaused(false);
  yield* call(doPostAuthFinished);
  trackSuccess();
}

function* fail(): Saga {
  yield* put({ type: POST_AUTH_FAILED, errorMessage: t('launch.postAuthFailed') });
  yield* call(loginFailureRoutingHandler);
}

function* runSequence(trace: TraceHandle): Saga {
  const outcome = yield* preload();
  if (outcome.type === PRELOAD_FAILURE) {
    trace.incrementMetric('post_auth_failed', 1);
    analyticsTracker.trackEvent('metric_launch_saga', {
      metric: 'failure_preload_in_doPostAuth_saga',
    });
    yield* call(fail);
  } else if (outcome.profileConfirmed) {
    yield* call(guard(markFirstLogin));
    for (const prompt of PROMPTS) yield* call(prompt);
    yield* call(finish);
  } else {
    yield* call(showProfileStep);
    // Where the app logged in by itself, nothing has started the help desk yet: only who has a profile is identified.
    yield* call(zendeskClient.init);
    // Its own steps start this sequence anew.
    yield* takeAnybodys(CREATE_PROFILE_SUCCESS);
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
      metric: `failure_post_auth_error_${errorText(error)}`,
    });
    recordError(new Error(`POST AUTH ERROR: ${errorText(error)}`));
    yield* call(fail);
  } finally {
    trace.stop();
  }
}
