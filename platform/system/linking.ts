import { Linking } from 'react-native';

/** The link that started the app. */
export const getInitialURL = () => Linking.getInitialURL();

/** Links that arrive while the app runs. Gives back how to stop listening. */
export const onLink = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

/** Opens the address outside the app. */
export const openURL = (url: string): Promise<unknown> => Linking.openURL(url);

export const openSettings = () => Linking.openSettings();
