import { nativeModule, onNativeEvent } from '../nativeModule';

interface NativeDynamicLinks {
  getInitialLink(): Promise<string | null>;
}

const native = nativeModule<NativeDynamicLinks>('DynamicLinksHelper');

/** Where the dynamic link led that started the app. */
export const getInitialDynamicLink = async (): Promise<string | null> =>
  (await native?.getInitialLink()) ?? null;

export const onDynamicLink = (listener: (url: string) => void) =>
  onNativeEvent('DynamicLinksHelper', 'link', ({ url }: { url?: string }) => {
    if (url) listener(url);
  });
