import AsyncStorage from '@react-native-async-storage/async-storage';

import type { CountryCode, Region } from '#/core/constants/regions';
import { PIN_CODE_ENABLED_FOR, PIN_COUNTRY_CODE, PIN_REGION } from '#/core/constants/storageKeys';
import {
  deleteCredentialPinCode,
  deletePinCode,
  getDeviceCredential,
  getDeviceCredentialPinCode,
  getPinCode,
  storeCredentialPinCode,
  storePinCode,
} from '../credentialStorage';

export interface PinCredentials {
  refreshToken: string;
  pinCode: string | false;
  region: Region | null;
  countryCode: CountryCode | null;
}

/** Gives false when there is no credential that the PIN could unlock: nothing is stored then. */
export const enablePin = async (
  pinCode: string,
  email: string,
  region?: Region | null,
  countryCode?: CountryCode | null,
): Promise<boolean> => {
  const credential = await getDeviceCredential(true);
  if (!credential) return false;
  // If this stopped half-way, the new PIN would open the last owner's account.
  if ((await AsyncStorage.getItem(PIN_CODE_ENABLED_FOR)) !== email) await disablePin();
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
