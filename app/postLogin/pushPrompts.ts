import { recordError } from '../../platform/measuring/crashLog';
import { requestPushPermission } from '../../platform/services/pushMessaging';
import { amplitudeClient } from '../analytics/facade';
import { HAS_BEEN_PROMPTED_FOR_PUSH } from '../constants/storageKeys';
import { getRegistrationDirectlySystemPushPrompt } from '../featureFlags/fieldSelectors';
import { getRegistrationRedesignV1Enabled } from '../featureFlags/selectors';
import { isIOS } from '../helpers/platform';
import { POST_AUTH_NEXT } from '../launch/actions';
import { NavigationService } from '../navigation/NavigationService';
import { call, select } from '../state/effects';
import type { Saga } from '../state/types';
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
