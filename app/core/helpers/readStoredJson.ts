import AsyncStorage from '@react-native-async-storage/async-storage';

/** What can't be read counts as absent. */
export const readStoredJson = async (key: string): Promise<unknown> => {
  try {
    return JSON.parse((await AsyncStorage.getItem(key)) ?? 'null');
  } catch {
    return null;
  }
};
