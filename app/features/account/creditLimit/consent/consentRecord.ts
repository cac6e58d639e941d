import AsyncStorage from '@react-native-async-storage/async-storage';

import { recordError } from '#/platform/measuring/crashLog';

export const CREDIT_CHECK_USER_CONSENT = '@Lumora:creditCheckUserConsent';

const loadClient = () =>
  import('#/core/requests/kestro/clients/rindaleClient').then(file => file.rindaleClient);

export const getUserHasConsentedLocal = (): Promise<boolean> =>
  AsyncStorage.getItem(CREDIT_CHECK_USER_CONSENT).then(
    time => time !== null,
    () => false,
  );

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
    await setUserHasConsentedLocal(consented).catch(recordError);
    return consented;
  } catch {
    return false;
  }
};

/** Where the consumer was asked. */
export type ConsentChannel = 'MOBILE_LOGIN' | 'MOBILE_SHOP' | 'MOBILE_SUP_STORE_CLICK';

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
