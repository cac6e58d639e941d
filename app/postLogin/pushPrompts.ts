import { recordError } from '../../platform/crashLog';
import { requestPushPermission } from '../../platform/pushMessaging';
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

const FAILURE_NAME = 'PUSH NOTIFICATION PROMPT';

/** Android asks by itself. */
function* isPushPromptDue(): Saga<boolean> {
  return isIOS && !(yield* hasMark(HAS_BEEN_PROMPTED_FOR_PUSH));
}

const markPrompted = () => {
  setMark(HAS_BEEN_PROMPTED_FOR_PUSH).catch(recordError);
};

/** Explains the messages on a screen of the app before the system asks. */
export function* promptPushNotif(): Saga {
  try {
    if (!(yield* isPushPromptDue())) return;
    const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
    if (isRedesigned && (yield* getFirstLaunchSkipEnabled()) && !(yield* SecondLaunch())) return;
    const screen = isRedesigned ? 'registerForPushNotificationsV2' : 'registerForPushNotifications';
    yield* withoutPrivacyCover(() => showPrompt(screen, [POST_AUTH_NEXT]));
    if (!isRedesigned) yield* call(NavigationService.goBack);
    markPrompted();
  } catch (error) {
    yield* reportPromptFailure(FAILURE_NAME, error);
  }
}

function* askSystem(): Saga<boolean> {
  const status = yield* call(requestPushPermission);
  return status > 0;
}

export function* doDirectlyPromptSystemPush(): Saga {
  try {
    if (!(yield* isPushPromptDue())) return;
    const isGranted = yield* withoutPrivacyCover(askSystem);
    amplitudeClient.logEvent(`Registration - Notification - ${isGranted ? 'On' : 'Off'}`);
    amplitudeClient.logEvent('Viewed System Notification Prompt');
    markPrompted();
  } catch (error) {
    yield* reportPromptFailure(FAILURE_NAME, error);
  }
}

export function* promptForPush(): Saga {
  const isSkipped = yield* getFirstLaunchSkipEnabled();
  const isDirect = yield* select(getRegistrationDirectlySystemPushPrompt);
  yield* call(!isSkipped && isDirect ? doDirectlyPromptSystemPush : promptPushNotif);
}
