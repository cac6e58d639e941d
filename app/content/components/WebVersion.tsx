import { useEffect, useEffectEvent } from 'react';

import type { ScreenProps } from '../../navigation/lazyScreen';
import { getCurrentLocale } from '../../requests/context';
import { BuilderNavigationService } from '../BuilderNavigationService';

export interface PageProps extends Pick<ScreenProps, 'navigation'> {
  pageSlug: string;
  logAmplitudeEvents: boolean;
}

/** Opens the browser over the empty page, and leaves the page when the browser has gone. */
export const WebVersion = ({ navigation, pageSlug, logAmplitudeEvents }: PageProps) => {
  const open = useEffectEvent(() => {
    let isCovered = !navigation.isFocused();
    let hasLeft = false;
    const leave = () => {
      if (!hasLeft) navigation.goBack();
      hasLeft = true;
    };
    BuilderNavigationService.navigateToWebview({
      locale: getCurrentLocale() ?? '',
      pageSlug,
      logAmplitudeEvents,
      onBrowserClose: leave,
    });
    // The browser can go without telling: by a gesture, say.
    const stops = [
      navigation.addListener('blur', () => {
        isCovered = true;
      }),
      navigation.addListener('focus', () => isCovered && leave()),
    ];
    return () => {
      hasLeft = true;
      stops.forEach(stop => stop());
    };
  });
  useEffect(() => open(), []);
  return null;
};
