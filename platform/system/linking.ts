import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { takeEarlyLink } from './earlyLink';

/** The link that started the app, or came before anybody listened. */
export const getInitialURL = async () => takeEarlyLink() ?? Linking.getInitialURL();

/** Links that arrive while the app runs. Gives back how to stop listening. */
export const onLink = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

/** Opens the address outside the app. */
export const openURL = (url: string): Promise<unknown> => Linking.openURL(url);

/** For an address whose links open the app: Android would hand it back, to be opened again without end. */
export const openInBrowser = async (url: string): Promise<unknown> => {
  if (isIOS) return openURL(url);
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  const browserPackage = preferredBrowserPackage ?? browserPackages[0];
  if (!browserPackage) throw new Error('This phone has no browser');
  return openBrowserAsync(url, { browserPackage });
};

export const openSettings = () => Linking.openSettings();
