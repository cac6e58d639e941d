import { useCallback, useRef, useState } from 'react';

import type { PageState } from '#/platform/pages/webView.types';

/** Pages of this machine travel over no network. */
const isInTheClear = (url: string) =>
  /^http:/i.test(url) && !/^http:\/\/([\w-]+\.)*localhost(:\d+)?(\/|$)/i.test(url);

/** Whether the page on show may be one that came over plain http. */
export const usePageEncryption = (openingUrl: string) => {
  const [isUnencrypted, setIsUnencrypted] = useState(() => isInTheClear(openingUrl));
  // A form may be reported before the next drawing.
  const latest = useRef(isUnencrypted);

  const follow = ({ url, isPending = false }: PageState) => {
    // A page can ask for a secure address, and stay.
    latest.current = isInTheClear(url) || (isPending && latest.current);
    setIsUnencrypted(latest.current);
  };

  return { follow, isUnencrypted, isUnencryptedNow: useCallback(() => latest.current, []) };
};
