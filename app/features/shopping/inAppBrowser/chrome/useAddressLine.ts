import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { isValidURL } from '#/features/service/links/addresses/urlText';
import { isSameOrigin } from '../page/isSameOrigin';

const FADE_MS = 700;

/** The page's address, and in `line` what the header shows of it. Only web addresses are taken. */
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
    /** On the way to another site there is no telling whose page is on show, so no name is. */
    update: (next: string, isPending = false) => {
      if (!isValidURL(next)) return;
      setUrl(held => (isPending && !isSameOrigin(next, held) ? '' : new URL(next).href));
    },
  };
};
