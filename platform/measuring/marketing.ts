/*
 * Connects the app to the native module `IterableHelper`. Calls go straight through, while
 * messages and links come back as native events; the app's two handlers answer them, and the
 * answer decides whether the native side acts.
 */
import { nativeModule, onNativeEvent } from '../nativeModule';
import type { Marketing, MarketingLink, MarketingMessage } from './marketing.types';

interface NativeMarketing {
  initialize(
    apiKey: string,
    options: { autoPushRegistration: boolean; logLevel: 'error' | 'info' },
  ): void;
  track(name: string, dataFields: Record<string, unknown> | undefined): void;
  updateUser(dataFields: Record<string, unknown>, mergeNestedObjects: boolean): void;
  setEmail(email: string | null): void;
  updateEmail(email: string): void;
  getEmail(): Promise<string | null>;
  setAutoDisplayPaused(paused: boolean): void;
  showMessage(messageId: string): void;
  openUrl(url: string): void;
}

const native = nativeModule<NativeMarketing>('IterableHelper');

export const marketing: Marketing = {
  initialize: ({ apiKey, inAppHandler, urlHandler }) => {
    if (!native) return;
    // Both listeners are in place before `initialize`, so events it sets off find them.
    onNativeEvent('IterableHelper', 'inAppMessage', (message: MarketingMessage) => {
      // True lets the SDK show the message, which is found again by its id.
      if (inAppHandler(message)) native.showMessage(message.messageId);
    });
    onNativeEvent('IterableHelper', 'url', ({ url, ...link }: MarketingLink & { url: string }) => {
      // The opposite sense: true means the app has opened the address, and only false hands it
      // back to the native side.
      if (!urlHandler(url, link)) native.openUrl(url);
    });
    native.initialize(apiKey, { autoPushRegistration: true, logLevel: 'error' });
  },
  track: (name, dataFields) => native?.track(name, dataFields),
  updateUser: (dataFields, mergeNestedObjects = false) =>
    native?.updateUser(dataFields, mergeNestedObjects),
  setEmail: email => native?.setEmail(email),
  updateEmail: email => native?.updateEmail(email),
  // Without the native module the awaited value is undefined, which becomes null as the type
  // promises.
  getEmail: async () => (await native?.getEmail()) ?? null,
  setAutoDisplayPaused: paused => native?.setAutoDisplayPaused(paused),
};
