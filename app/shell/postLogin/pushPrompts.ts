import { amplitudeClient } from '#/core/analytics/facade';
import { HAS_BEEN_PROMPTED_FOR_PUSH } from '#/core/constants/storageKeys';
import { getRegistrationDirectlySystemPushPrompt } from '#/core/featureFlags/fieldSelectors';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { isIOS } from '#/core/helpers/platform';
import { NavigationService } from '#/core/navigation/NavigationService';
import { call, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { POST_AUTH_NEXT } from '#/features/comingIn/launch/actions';
import { recordError } from '#/platform/measuring/crashLog';
import { requestPushPermission } from '#/platform/services/pushMessaging';
import { getAndroidLevel } from '#/platform/system/permissions';
import { SecondLaunch, getFirstLaunchSkipEnabled } from './promptDelay';
import {
  hasMark,
  reportPromptFailure,
  setMark,
  showPrompt,
  withoutPrivacyCover,
} from './promptHelpers';

/** Below this level Android shows notices without a question. */
const ASKING_ANDROID_LEVEL = 33;

function* isPushPromptDue(): Saga<boolean> {
  const isAsked = isIOS || getAndroidLevel() >= ASKING_ANDROID_LEVEL;
  return isAsked && !(yield* hasMark(HAS_BEEN_PROMPTED_FOR_PUSH));
}

const markPrompted = () => {
  setMark(HAS_BEEN_PROMPTED_FOR_PUSH).catch(recordError);
};

/** Explains the messages on a screen of the app before the system asks. */
function* promptPushNotif(isRedesigned: boolean): Saga {
  const screen = isRedesigned ? 'registerForPushNotificationsV2' : 'registerForPushNotifications';
  yield* withoutPrivacyCover(() => showPrompt(screen, [POST_AUTH_NEXT]));
  if (!isRedesigned) yield* call(NavigationService.goBack);
  markPrompted();
}

function* askSystem(): Saga<boolean> {
  const status = yield* call(requestPushPermission);
  return status > 0;
}

function* doDirectlyPromptSystemPush(): Saga {
  const isGranted = yield* withoutPrivacyCover(askSystem);
  amplitudeClient.logEvent(`Registration - Notification - ${isGranted ? 'On' : 'Off'}`);
  amplitudeClient.logEvent('Viewed System Notification Prompt');
  markPrompted();
}

export function* promptForPush(): Saga {
  try {
    const isSkipped = yield* getFirstLaunchSkipEnabled();
    if (!(yield* isPushPromptDue())) return;
    const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
    if (isRedesigned && isSkipped && !(yield* SecondLaunch())) return;
    const isDirect = yield* select(getRegistrationDirectlySystemPushPrompt);
    // The app's own screens are for iPhones.
    if (!isIOS || (isDirect && !isSkipped)) yield* call(doDirectlyPromptSystemPush);
    else yield* call(promptPushNotif, isRedesigned);
  } catch (error) {
    yield* reportPromptFailure('PUSH NOTIFICATION PROMPT', error);
  }
}
