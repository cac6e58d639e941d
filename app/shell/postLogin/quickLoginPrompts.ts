import AsyncStorage from '@react-native-async-storage/async-storage';

import { amplitudeClient } from '#/core/analytics/facade';
import {
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
  PIN_CODE_ENABLED_FOR,
} from '#/core/constants/storageKeys';
import {
  getRegistrationRedesignV1SkipBiometrics,
  getRegistrationRedesignV1SkipPin,
} from '#/core/featureFlags/fieldSelectors';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { call, select, selectState } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getEmail } from '#/features/account/consumer/selectors';
import { PIN_CODE_SET } from '#/features/comingIn/auth/actions';
import { ENABLE_BIOMETRICS } from '#/features/comingIn/biometrics/actions';
import {
  getIsBiometricsEnabledForAccount,
  getSupportedBiometryType,
} from '#/features/comingIn/biometrics/selectors';
import { POST_AUTH_NEXT } from '#/features/comingIn/launch/actions';
import { recordError } from '#/platform/measuring/crashLog';
import { captureException } from '#/platform/measuring/crashReporting';
import { SecondLaunch, getFirstLaunchSkipEnabled } from './promptDelay';
import {
  hasMark,
  reportPromptFailure,
  setMark,
  showPrompt,
  withoutPrivacyCover,
} from './promptHelpers';

const BIOMETRICS = 'Biometrics - Prompt - ';
const PIN = 'Pin code login - Prompt - ';

const biometricsOutcomes = new Map<string, string>([
  [ENABLE_BIOMETRICS.SUCCESS, 'Enable Biometrics - Success'],
  [ENABLE_BIOMETRICS.FAILURE, 'Enable Biometrics - Failed'],
]);

const logBiometricsOutcome = (type: string) =>
  amplitudeClient.logEvent(BIOMETRICS + (biometricsOutcomes.get(type) ?? 'Ignored'));

const logPinOutcome = (type: string) =>
  amplitudeClient.logEvent(PIN + (type === PIN_CODE_SET ? 'Set Pin Code - Success' : 'Ignored'));

const logFailure = (event: string, error: unknown) =>
  amplitudeClient.logEventWithProps(event, { error: (error as Partial<Error>)?.message });

const readPinOwner = () => AsyncStorage.getItem(PIN_CODE_ENABLED_FOR);

/** The device can do it, and the account doesn't use it yet. */
const canEnableBiometrics = (state: RootState) =>
  getSupportedBiometryType(state) !== 'None' && !getIsBiometricsEnabledForAccount(state);

function* getOffers(): Saga<{ biometrics: boolean; pin: boolean }> {
  const state = yield* selectState();
  const isFirstLaunchSkipped = yield* getFirstLaunchSkipEnabled();
  const isSecondLaunch = yield* SecondLaunch();
  const isTime = (isSkipped: boolean) => (isFirstLaunchSkipped ? isSecondLaunch : !isSkipped);
  const pinOwner = yield* call(readPinOwner);
  return {
    biometrics:
      isTime(getRegistrationRedesignV1SkipBiometrics(state)) &&
      canEnableBiometrics(state) &&
      !(yield* hasMark(HAS_BEEN_PROMPTED_FOR_TOUCH_ID)),
    pin:
      isTime(getRegistrationRedesignV1SkipPin(state)) &&
      pinOwner !== getEmail(state) &&
      !(yield* hasMark(HAS_BEEN_PROMPTED_FOR_PIN_CODE)),
  };
}

/** Offers biometrics and a PIN on one screen. */
export function* promptQuickLoginOptions(): Saga {
  try {
    const { biometrics, pin } = yield* getOffers();
    if (!biometrics && !pin) return;
    if (biometrics) amplitudeClient.logEvent(`${BIOMETRICS}Displayed`);
    if (pin) amplitudeClient.logEvent(`${PIN}Displayed`);
    const { type } = yield* withoutPrivacyCover(() =>
      showPrompt(
        'quickLoginOptionsPrompt',
        [ENABLE_BIOMETRICS.SUCCESS, ENABLE_BIOMETRICS.FAILURE, PIN_CODE_SET, POST_AUTH_NEXT],
        { shouldPromptForTouchId: biometrics, shouldPromptForPinLogin: pin },
      ),
    );
    if (biometrics) logBiometricsOutcome(type);
    if (pin) logPinOutcome(type);
    yield* call(setMark, HAS_BEEN_PROMPTED_FOR_TOUCH_ID);
    yield* call(setMark, HAS_BEEN_PROMPTED_FOR_PIN_CODE);
  } catch (error) {
    captureException(error);
    logFailure('Faster login - Prompt - Failed', error);
    yield* reportPromptFailure('FASTER LOGIN PROMPT', error);
  }
}

function* doPromptUserToEnableBiometrics(): Saga {
  try {
    const isPossible = yield* select(canEnableBiometrics);
    if (!isPossible) return;
    if (yield* hasMark(HAS_BEEN_PROMPTED_FOR_TOUCH_ID)) return;
    amplitudeClient.logEvent(`${BIOMETRICS}Displayed`);
    const { type } = yield* withoutPrivacyCover(() =>
      showPrompt('biometricsRegistrationPrompt', [
        ENABLE_BIOMETRICS.SUCCESS,
        ENABLE_BIOMETRICS.FAILURE,
        POST_AUTH_NEXT,
      ]),
    );
    logBiometricsOutcome(type);
    yield* call(setMark, HAS_BEEN_PROMPTED_FOR_TOUCH_ID);
  } catch (error) {
    captureException(error);
    logFailure('Biometrics - Prompt - Failed', error);
    yield* reportPromptFailure('TOUCH ID PROMPT', error);
  }
}

function* promptPinCode(): Saga {
  try {
    const pinOwner = yield* call(readPinOwner);
    if (pinOwner) return;
    if (yield* hasMark(HAS_BEEN_PROMPTED_FOR_PIN_CODE)) return;
    amplitudeClient.logEvent(`${PIN}Displayed`);
    const { type } = yield* showPrompt('pinCodePrompt', [PIN_CODE_SET, POST_AUTH_NEXT]);
    logPinOutcome(type);
    setMark(HAS_BEEN_PROMPTED_FOR_PIN_CODE).catch(recordError);
  } catch (error) {
    logFailure('Pin code login - Prompt - Failed', error);
    yield* reportPromptFailure('PIN CODE PROMPT', error);
  }
}

/** Biometrics, then a PIN; the redesign offers both at once. */
export function* promptForQuickLogin(): Saga {
  if (yield* select(getRegistrationRedesignV1Enabled)) {
    yield* call(promptQuickLoginOptions);
    return;
  }
  yield* call(doPromptUserToEnableBiometrics);
  yield* call(promptPinCode);
}
