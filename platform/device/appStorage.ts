import AsyncStorage from '@react-native-async-storage/async-storage';

export const clearAppStorage = async () => AsyncStorage.removeMany(await AsyncStorage.getAllKeys());
