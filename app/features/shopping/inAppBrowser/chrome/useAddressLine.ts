import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { isValidURL } from '#/features/service/links/addresses/urlText';
import { isSameOrigin } from '../page/isSameOrigin';

const FADE_MS = 700;

/** The page's address, and in `line` what the header shows of it; empty while it isn't sure whose page is on show. */
export const useAddressLine = () => {
  const [url, setUrl] = useState('');
  const [opacity] = useState(() => new Animated.Value(0));
  const hasAddress = url !== '';

  useEffect(() => {
    if (!hasAddress) return undefined;
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: FADE_MS,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: !isWeb,
    });
    fade.start();
    return () => fade.stop();
  }, [hasAddress, opacity]);

  const { protocol = '', hostname = '' } = hasAddress ? new URL(url) : {};
  return {
    url,
    // Cut anywhere else, "www." would turn "lumwww.ora.example" into another site's name.
    line: { protocol, hostname: hostname.replace(/^www\./, ''), opacity },
    update: (next: string, isPending = false) => {
      // An ad can put a page of its own making in the shop's place.
      const page = next.replace(/^blob:/i, '');
      // An address that is only asked for may lead to another site, or nowhere.
      const isSure = (held: string) => (isPending ? isSameOrigin(page, held) : isValidURL(page));
      setUrl(held => (isSure(held) ? new URL(page).href : ''));
    },
  };
};
