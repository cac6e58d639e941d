import AsyncStorage from '@react-native-async-storage/async-storage';

/** These marks belong to the phone, and outlast a sign-out. */
export const readMark = (key: string) => AsyncStorage.getItem(key);
export const setMark = (key: string, value = 'true') => AsyncStorage.setItem(key, value);
export const removeMark = (key: string) => AsyncStorage.removeItem(key);
