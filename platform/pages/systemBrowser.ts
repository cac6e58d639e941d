import { dismissBrowser, openBrowserAsync, WebBrowserResultType } from 'expo-web-browser';
import { AppState } from 'react-native';

import { recordError } from '../measuring/crashLog';

const untilActive = () =>
  new Promise<void>(resolve => {
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

let isOpen = false;

/** Shows a page in the system's browser view, over the app. Ends when that view is closed. */
export const openSystemBrowser = async (url: string) => {
  isOpen = true;
  const { type } = await openBrowserAsync(url).finally(() => {
    isOpen = false;
  });
  // Android answers as soon as it has opened, and puts the app into the background meanwhile.
  if (type === WebBrowserResultType.OPENED) await untilActive();
};

/** For iOS alone: Android lets no app close its browser view. */
export const dismissSystemBrowser = () => {
  if (isOpen) dismissBrowser().catch(recordError);
};
