import { isIOS } from '#/core/helpers/platform';
import { nativeModule } from '../nativeModule';

interface NativeCookies {
  setFromResponse(origin: string, cookie: string): Promise<boolean>;
  clearAll(useWebKit: boolean): Promise<boolean>;
}

const native = () => nativeModule<NativeCookies>('CookieManager');

/** Stores a cookie, given as a "Set-Cookie" text, as if a response from the origin had set it. */
export const setCookie = async (origin: string, cookie: string) => {
  await native()?.setFromResponse(origin, cookie);
};

/** Web views on iOS keep cookies in a store of their own. */
export const clearCookies = async () => {
  await Promise.all([native()?.clearAll(false), isIOS && native()?.clearAll(true)]);
};
