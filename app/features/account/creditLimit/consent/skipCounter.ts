import AsyncStorage from '@react-native-async-storage/async-storage';

export const CREDIT_CHECK_SKIP_CONSENT_COUNTER = '@Lumora:creditCheckSkipConsentCounter';
export const ALLOWABLE_SKIP_CONSENT_VALUE = 4;

/** How often this phone has shown a consent sheet. */
export const getCounterValue = async () =>
  (await AsyncStorage.getItem(CREDIT_CHECK_SKIP_CONSENT_COUNTER)) ?? '0';

export const incrementSkipConsentCounter = async () => {
  const count = (Number.parseInt(await getCounterValue(), 10) || 0) + 1;
  await AsyncStorage.setItem(CREDIT_CHECK_SKIP_CONSENT_COUNTER, String(count));
  return count;
};

/** Counts as a showing. */
export const shouldForceCreditCheckConsent = () =>
  incrementSkipConsentCounter().then(
    count => count > ALLOWABLE_SKIP_CONSENT_VALUE,
    () => false,
  );
