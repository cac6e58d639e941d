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
import { SecondLaunch, getFirstLaunchSkipEnabled } from './launches';
import {
  hasMark,
  reportPromptFailure,
  setMark,
  showPrompt,
  withoutPrivacyCover,
} from './promptHelpers';

/** Android asks by itself. */
function* isPushPromptDue(): Saga<boolean> {
  return isIOS && !(yield* hasMark(HAS_BEEN_PROMPTED_FOR_PUSH));
}

const markPrompted = () => {
  setMark(HAS_BEEN_PROMPTED_FOR_PUSH).catch(recordError);
};

/** Explains the messages on a screen of the app before the system asks. */
function* promptPushNotif(isFirstLaunchSkipped: boolean): Saga {
  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  if (isRedesigned && isFirstLaunchSkipped && !(yield* SecondLaunch())) return;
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
    const isDirect = yield* select(getRegistrationDirectlySystemPushPrompt);
    if (isDirect && !isSkipped) yield* call(doDirectlyPromptSystemPush);
    else yield* call(promptPushNotif, isSkipped);
  } catch (error) {
    yield* reportPromptFailure('PUSH NOTIFICATION PROMPT', error);
  }
}
