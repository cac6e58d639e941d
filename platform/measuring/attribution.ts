/*
 * Connects the app's attribution calls to the native module `BranchHelper`, looked up once on
 * loading. Without it the plain calls do nothing, while making a link fails, as its caller waits
 * for an address.
 */
import { nativeModule, onNativeEvent } from '../nativeModule';
import type { Attribution, ShareLink } from './attribution.types';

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
  onEvent: listener => onNativeEvent('BranchHelper', 'link', listener),
  setRequestMetadata: (key, value) => native?.setRequestMetadata(key, value),
  logCompleteRegistration: () => native?.logStandardEvent('COMPLETE_REGISTRATION'),
  // Being async, it turns the missing module into a rejected promise. The rest pattern leaves
  // feature, channel, tags and alias for `properties`.
  createShortUrl: async ({ canonicalUrl, desktopUrl, ...properties }) => {
    if (!native) throw new Error('This build makes no share links');
    const controlParams: Record<string, string> = desktopUrl ? { $desktop_url: desktopUrl } : {};
    return native.createShortUrl(canonicalUrl, properties, controlParams);
  },
};
