import AsyncStorage from '@react-native-async-storage/async-storage';

import { CREDIT_CHECK_USER_CONSENT } from '#/features/account/creditLimit/consent/consentRecord';
import {
  ALLOWABLE_SKIP_CONSENT_VALUE,
  CREDIT_CHECK_SKIP_CONSENT_COUNTER,
} from '#/features/account/creditLimit/consent/skipCounter';
import { tellOutcome } from '../tellOutcome';
import { ResetTool } from './ResetTool';

const resetConsent = () => {
  tellOutcome(
    AsyncStorage.removeItem(CREDIT_CHECK_USER_CONSENT),
    'Reset local credit check consent',
  );
  tellOutcome(
    AsyncStorage.removeItem(CREDIT_CHECK_SKIP_CONSENT_COUNTER),
    'Reset local credit check skip consent counter value',
  );
};

const spendAllSkips = () =>
  tellOutcome(
    AsyncStorage.setItem(CREDIT_CHECK_SKIP_CONSENT_COUNTER, String(ALLOWABLE_SKIP_CONSENT_VALUE)),
    'Set credit check skip consent counter to maximum allowable skips',
    () =>
      'Set to maximum allowable skips failed. Reset the app to launch forced-variation bottomsheet.',
  );

export const CreditCheckTestingMenu = () => (
  <>
    <ResetTool
      button="Reset credit check consent"
      description="Resets the user's consent and the skipConsent counter value"
      onPress={resetConsent}
      title="Reset credit consent and skip consent counter"
    />
    <ResetTool
      button="Set to Max Skip Consent"
      description="Set Skip Consent counter to maximum allowable skips to force credit check consent on next login"
      onPress={spendAllSkips}
      title="Set Skip Consent counter to maximum allowable skips"
    />
  </>
);
