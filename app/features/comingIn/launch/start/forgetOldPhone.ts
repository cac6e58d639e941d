import AsyncStorage from '@react-native-async-storage/async-storage';

import { getBundlePrefixForKeychain, getUniqueId } from '#/core/config/deviceFacts';
import { clearAppStorage } from '#/platform/device/appStorage';
import { getInternetCredentials, setInternetCredentials } from '#/platform/security/keychain';

const WRITTEN_ON = '@Lumora:writtenOn';
const entryName = () => `${getBundlePrefixForKeychain()}phone`;

const isFromHere = async (phone: string) =>
  phone === getUniqueId() &&
  // An iPhone's id moves with the storage, its keychain doesn't. One that can't be read now may be later.
  Boolean(await getInternetCredentials(entryName()).catch(() => true));

/** A new phone may get the old one's storage, but never the keys, the PIN and the permissions that this tells of. */
export const forgetOldPhone = async () => {
  const phone = await AsyncStorage.getItem(WRITTEN_ON);
  if (phone && (await isFromHere(phone))) return;
  if (phone) await clearAppStorage();
  await setInternetCredentials(entryName(), 'phone', getUniqueId());
  await AsyncStorage.setItem(WRITTEN_ON, getUniqueId());
};
