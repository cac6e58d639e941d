import { setStringAsync } from 'expo-clipboard';

export const copyText = async (text: string) => {
  await setStringAsync(text);
};
