import { NativeEventEmitter, NativeModules } from 'react-native';

import { nativeModule } from '../nativeModule';

interface NativeDynamicLinks {
  getInitialLink(): Promise<string | null>;
}

const native = nativeModule<NativeDynamicLinks>('DynamicLinksHelper');

/** Where the dynamic link led that started the app. */
export const getInitialDynamicLink = async (): Promise<string | null> =>
  (await native?.getInitialLink()) ?? null;

export const onDynamicLink = (listener: (url: string) => void) => {
  if (!native) return () => {};
  const events = new NativeEventEmitter(NativeModules.DynamicLinksHelper);
  const subscription = events.addListener('link', ({ url }: { url?: string }) => {
    if (url) listener(url);
  });
  return () => subscription.remove();
};
