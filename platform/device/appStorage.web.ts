import AsyncStorage from '@react-native-async-storage/async-storage';

/** The browser has one storage for the app and for the phone that it runs on. */
const isThePhones = (key: string) => key.startsWith('webShell:');

export const clearAppStorage = async () => {
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.removeMany(keys.filter(key => !isThePhones(key)));
};
