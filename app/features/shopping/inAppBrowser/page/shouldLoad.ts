import { openDeepLink } from '#/features/service/links/openDeepLink';
import { isDeepLink } from '#/features/service/links/readDeepLink';
import type { LoadRequest } from '#/platform/pages/webView.types';
import { compilePattern } from './compilePattern';

/** A link of the app opens its screen in place of a page; a frame inside the page, such as an ad, opens none. */
export const shouldLoad = ({ url, isTopFrame }: LoadRequest, whitelist: readonly string[]) => {
  if (isTopFrame !== false && isDeepLink(url)) {
    openDeepLink(url);
    return false;
  }
  return whitelist.some(pattern => compilePattern(pattern)?.test(url));
};
