import AsyncStorage from '@react-native-async-storage/async-storage';

import { getBundlePrefixForKeychain, getUniqueId } from '#/core/config/deviceFacts';
import {
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  HAS_BEEN_PROMPTED_FOR_PUSH,
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
  HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT,
  PIN_CODE_ENABLED_FOR,
} from '#/core/constants/storageKeys';
import { keyForSyncedMobilePublicKey } from '#/features/inStore/lumoraCard/pinKeyNames';
import { getInternetCredentials, setInternetCredentials } from '#/platform/security/keychain';

const WRITTEN_ON = '@Lumora:writtenOn';
const entryName = () => `${getBundlePrefixForKeychain()}phone`;

/** They tell of the phone's permissions, PIN and keys, which never move with the storage. All else is the consumer's. */
const PHONE_MARKS = [
  WRITTEN_ON,
  HAS_BEEN_PROMPTED_FOR_PUSH,
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT,
  PIN_CODE_ENABLED_FOR,
  keyForSyncedMobilePublicKey(''),
];

const removePhoneMarks = async () => {
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.removeMany(keys.filter(key => PHONE_MARKS.some(mark => key.startsWith(mark))));
};

const isFromHere = async (phone: string) =>
  phone === getUniqueId() &&
  // An iPhone's id moves with the storage, its keychain doesn't. One that can't be read now may be later.
  Boolean(await getInternetCredentials(entryName()).catch(() => true));

/** A new phone may be set up from a backup of the old one. */
export const forgetOldPhone = async () => {
  const phone = await AsyncStorage.getItem(WRITTEN_ON);
  if (phone && (await isFromHere(phone))) return;
  if (phone) await removePhoneMarks();
  await setInternetCredentials(entryName(), 'phone', getUniqueId());
  await AsyncStorage.setItem(WRITTEN_ON, getUniqueId());
};
