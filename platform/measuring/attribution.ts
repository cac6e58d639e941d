import { NativeEventEmitter, NativeModules } from 'react-native';

import { nativeModule } from '../nativeModule';
import type { Attribution, AttributionEvent, ShareLink } from './attribution.types';

interface NativeAttribution {
  setRequestMetadata(key: string, value: string): void;
  logStandardEvent(name: string): void;
  createShortUrl(
    canonicalUrl: string,
    properties: Pick<ShareLink, 'feature' | 'channel' | 'tags' | 'alias'>,
    controlParams: Record<string, string>,
  ): Promise<string>;
}

const native = nativeModule<NativeAttribution>('BranchHelper');

export const attribution: Attribution = {
  onEvent: listener => {
    if (!native) return () => {};
    const events = new NativeEventEmitter(NativeModules.BranchHelper);
    const subscription = events.addListener('link', (event: AttributionEvent) => listener(event));
    return () => subscription.remove();
  },
  setRequestMetadata: (key, value) => native?.setRequestMetadata(key, value),
  logCompleteRegistration: () => native?.logStandardEvent('COMPLETE_REGISTRATION'),
  createShortUrl: async ({ canonicalUrl, desktopUrl, ...properties }) => {
    if (!native) throw new Error('This build makes no share links');
    const controlParams: Record<string, string> = desktopUrl ? { $desktop_url: desktopUrl } : {};
    return native.createShortUrl(canonicalUrl, properties, controlParams);
  },
};
