import AsyncStorage from '@react-native-async-storage/async-storage';
import dayjs from 'dayjs';

import { analyticsTracker } from '#/core/analytics/facade';
import { getBundlePrefixForKeychain } from '#/core/config/deviceFacts';
import type { CountryCode, Region } from '#/core/constants/regions';
import {
  BASIC_LOGIN_COUNTRY_CODE,
  BASIC_LOGIN_REGION,
  LAST_USER_EMAIL,
  PIN_CODE_ENABLED_FOR,
} from '#/core/constants/storageKeys';
import { writeMark } from '#/core/helpers/marks';
import { errorText } from '#/platform/measuring/errorText';
import {
  getInternetCredentials,
  resetInternetCredentials,
  setInternetCredentials,
} from '#/platform/security/keychain';
import { FRESH_SECONDS } from './session/timeLimits';

const ENTRIES = {
  registration: 'registration-id',
  credential: 'credential-token',
  credentialTime: 'credential-token-timestamp',
  pinCode: 'pin-code',
  pinCredential: 'pin-code-credential-token',
  pinAttempts: 'pin-code-attempts',
};

const entryName = (entry: keyof typeof ENTRIES) => getBundlePrefixForKeychain() + ENTRIES[entry];

const read = (entry: keyof typeof ENTRIES) => getInternetCredentials(entryName(entry));

const remove = (entry: keyof typeof ENTRIES) => resetInternetCredentials(entryName(entry));

const write = (entry: keyof typeof ENTRIES, secret: string, owner = entryName(entry)) =>
  setInternetCredentials(entryName(entry), owner, secret);

/** Id of a sign-up that still waits for its SMS check. */
export const storeRegistrationId = (id: string) => write('registration', id);

export const getRegistrationId = async () => {
  const entry = await read('registration');
  return entry ? entry.password : null;
};

export const clearRegistrationId = () => remove('registration');

/** The device credential is the refresh token that a device login exchanges for an access token. */
export const storeDeviceCredential = async (credential: string) => {
  await Promise.all([
    write('credential', credential),
    write('credentialTime', dayjs().format('YYYY-MM-DDTHH:mm:ssZ')),
    // Somebody is logged in: a sign-up that was given up must not come back at the next start.
    clearRegistrationId().catch(() => {}),
  ]);
};

export const hasDeviceCredential = async () => Boolean(await read('credential'));

export const getDeviceCredentialSecondsPassed = async (): Promise<number | null> => {
  try {
    const entry = await read('credentialTime');
    const seconds = entry ? dayjs().diff(dayjs(entry.password)) / 1000 : NaN;
    // Stored at a time to come, before the clock was set back: it may be of any age.
    if (seconds < 0) return Infinity;
    return Number.isNaN(seconds) ? null : seconds;
  } catch {
    return null;
  }
};

/** Only a launch that would log in by itself minds the credential's age. */
export const getDeviceCredential = async (ignoreAge = false): Promise<string | null> => {
  try {
    const entry = await read('credential');
    if (!entry) return null;
    const age = (await getDeviceCredentialSecondsPassed()) ?? 0;
    if (ignoreAge || age < FRESH_SECONDS) return entry.password;
    analyticsTracker.fbTrackEvent('metric_credential', { metric: 'failure_credential_expired' });
  } catch (error) {
    analyticsTracker.fbTrackEvent('metric_credential', {
      metric: 'failure_credential_not_accessible',
      error: errorText(error),
    });
  }
  return null;
};

export const storePinCode = (owner: string, pinCode: string) => write('pinCode', pinCode, owner);

export const getPinCode = async (): Promise<string | false> => {
  const entry = await read('pinCode');
  return entry && entry.password;
};

/** Gives how many there have been in a row, this one included. */
export const countPinAttempt = async (): Promise<number> => {
  const entry = await read('pinAttempts');
  const attempts = (entry ? Number(entry.password) : 0) + 1;
  await write('pinAttempts', String(attempts));
  return attempts;
};

export const clearPinAttempts = () => remove('pinAttempts').catch(() => {});

/** A copy of the device credential of its own lets a PIN log in after a sign-out. */
export const storeCredentialPinCode = async (credential: string) => {
  await write('pinCredential', credential);
  await clearPinAttempts();
};

export const getDeviceCredentialPinCode = () => read('pinCredential');

export const deleteCredentialPinCode = () => remove('pinCredential').catch(() => {});

export const deletePinCode = () => remove('pinCode').catch(() => {});

/** An older credential may no longer log in. */
export const renewPinCredential = async (credential: string, email: string) => {
  const pinOwner = await AsyncStorage.getItem(PIN_CODE_ENABLED_FOR);
  // A consumer may type the e-mail in another letter case.
  if (pinOwner?.toLowerCase() === email.toLowerCase()) await storeCredentialPinCode(credential);
};

/** What every log-in leaves for the next one. Only the credential is a secret: the rest goes to the plain storage. */
export const saveLoginCreds = async (
  credential: string,
  email?: string | null,
  region?: Region | null,
  countryCode?: CountryCode | null,
) => {
  await storeDeviceCredential(credential);
  if (email) {
    await writeMark(LAST_USER_EMAIL, email);
    await renewPinCredential(credential, email);
  }
  if (region) await writeMark(BASIC_LOGIN_REGION, region);
  if (countryCode) await writeMark(BASIC_LOGIN_COUNTRY_CODE, countryCode);
};

export const clearDeviceCredential = async () => {
  await Promise.allSettled([remove('credential'), remove('credentialTime')]);
};

/** A clock that is set back later must not make it fresh again. While its age can't be read, it may be fresh. */
export const clearExpiredCredential = async () => {
  const age = await getDeviceCredentialSecondsPassed();
  if (age !== null && age >= FRESH_SECONDS) await clearDeviceCredential();
};

/** PIN login stays possible. */
export const clearAllTokens = async () => {
  await Promise.allSettled([clearDeviceCredential(), remove('registration')]);
};
