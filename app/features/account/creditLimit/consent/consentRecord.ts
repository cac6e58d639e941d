import AsyncStorage from '@react-native-async-storage/async-storage';

import {
  type ConsentChannel,
  CREDIT_CHECK_USER_CONSENT,
  getUserHasConsentedLocal,
} from './askBeforeStore';

const loadClient = () =>
  import('#/core/requests/kestro/clients/rindaleClient').then(file => file.rindaleClient);

const setUserHasConsentedLocal = (consented: boolean) =>
  consented
    ? AsyncStorage.setItem(CREDIT_CHECK_USER_CONSENT, new Date().toISOString())
    : AsyncStorage.removeItem(CREDIT_CHECK_USER_CONSENT);

/** Where the back-end can't tell, the consumer is asked again. */
export const getUserHasConsented = async (): Promise<boolean> => {
  if (await getUserHasConsentedLocal()) return true;
  try {
    const { data } = await (await loadClient()).getCreditConsent();
    const consented = Boolean(data.creditChecks.consented);
    await setUserHasConsentedLocal(consented);
    return consented;
  } catch {
    return false;
  }
};

interface Consent {
  channel: ConsentChannel;
  consentVersion?: string;
  prescreenedOffersVersion?: string;
}

export const setUserHasConsented = async ({
  channel,
  consentVersion = 'V2',
  prescreenedOffersVersion = 'V1',
}: Consent): Promise<void> => {
  const consentStatus = {
    creditChecks: { consented: true, version: consentVersion },
    prescreenedOffers: { consented: true, version: prescreenedOffersVersion },
  };
  try {
    await (await loadClient()).updateCreditConsent({ consentStatus, channel });
    await setUserHasConsentedLocal(true);
  } catch {
    // Nothing is kept on the phone, so the sheet comes back.
  }
};
