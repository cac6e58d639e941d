import AsyncStorage from '@react-native-async-storage/async-storage';

import type { CountryCode, Region } from '#/core/constants/regions';
import {
  BASIC_LOGIN_COUNTRY_CODE,
  BASIC_LOGIN_REGION,
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  LAST_USER_EMAIL,
  PIN_CODE_ENABLED_FOR,
  PIN_COUNTRY_CODE,
  PIN_REGION,
} from '#/core/constants/storageKeys';
import { writeMark } from '#/core/helpers/marks';
import {
  clearDeviceCredential,
  deleteCredentialPinCode,
  deletePinCode,
  getDeviceCredential,
  getDeviceCredentialPinCode,
  getPinCode,
  storeCredentialPinCode,
  storeDeviceCredential,
  storePinCode,
} from '../credentialStorage';

export interface PinCredentials {
  refreshToken: string;
  pinCode: string | false;
  region: Region | null;
  countryCode: CountryCode | null;
}

/** An older credential may no longer log in. */
export const renewPinCredential = async (credential: string, email: string) => {
  const pinOwner = await AsyncStorage.getItem(PIN_CODE_ENABLED_FOR);
  // A consumer may type the e-mail in another letter case.
  if (pinOwner?.toLowerCase() === email.toLowerCase()) await storeCredentialPinCode(credential);
};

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

/** Gives false when there is no credential that the PIN could unlock: nothing is stored then. */
export const enablePin = async (
  pinCode: string,
  email: string,
  region?: Region | null,
  countryCode?: CountryCode | null,
): Promise<boolean> => {
  const credential = await getDeviceCredential(true);
  if (!credential) return false;
  await storePinCode(email, pinCode);
  await storeCredentialPinCode(credential);
  await AsyncStorage.setItem(PIN_CODE_ENABLED_FOR, email);
  if (region) await AsyncStorage.setItem(PIN_REGION, region);
  if (countryCode) await AsyncStorage.setItem(PIN_COUNTRY_CODE, countryCode);
  return true;
};

export const disablePin = async () => {
  await Promise.all([deleteCredentialPinCode(), deletePinCode()]);
  await AsyncStorage.removeMany([PIN_CODE_ENABLED_FOR, PIN_REGION, PIN_COUNTRY_CODE]);
};

/** Leaves the password as the only way in. Whoever knows that is offered a new PIN. */
export const revokePin = async () => {
  await disablePin();
  await clearDeviceCredential();
  await AsyncStorage.removeItem(HAS_BEEN_PROMPTED_FOR_PIN_CODE);
};

export const getPinCreds = async (): Promise<Partial<PinCredentials>> => {
  const copy = await getDeviceCredentialPinCode();
  if (!copy || !copy.password) return {};
  const [pinCode, region, countryCode] = await Promise.all([
    getPinCode(),
    AsyncStorage.getItem(PIN_REGION),
    AsyncStorage.getItem(PIN_COUNTRY_CODE),
  ]);
  return {
    refreshToken: copy.password,
    pinCode,
    region: region as Region | null,
    countryCode: countryCode as CountryCode | null,
  };
};
