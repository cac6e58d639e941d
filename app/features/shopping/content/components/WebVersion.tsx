import { useEffect } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { leaveRoute } from '#/core/navigation/leaveRoute';
import { getCurrentLocale } from '#/core/requests/context';
import { BuilderNavigationService } from '../BuilderNavigationService';

export interface PageProps extends Pick<ScreenProps, 'navigation'> {
  pageSlug: string;
  logAmplitudeEvents: boolean;
}

/** Opens the browser over the empty page, never over another screen, and leaves the page when the browser has gone. */
export const WebVersion = ({ navigation, pageSlug, logAmplitudeEvents }: PageProps) => {
  const follow = useEffectEvent(() => {
    let step: 'waiting' | 'opened' | 'covered' | 'left' = 'waiting';
    const leave = () => {
      if (step !== 'left') leaveRoute(navigation);
      step = 'left';
    };
    const open = () => {
      step = 'opened';
      BuilderNavigationService.navigateToWebview({
        locale: getCurrentLocale() ?? '',
        pageSlug,
        logAmplitudeEvents,
        onBrowserClose: leave,
      });
    };
    const stops = [
      navigation.addListener('blur', () => {
        if (step === 'opened') step = 'covered';
      }),
      navigation.addListener('focus', () => {
        if (step === 'waiting') open();
        // The browser can go without telling: by a gesture, say.
        else if (step === 'covered') leave();
      }),
    ];
    if (navigation.isFocused()) open();
    return () => {
      step = 'left';
      stops.forEach(stop => stop());
    };
  });
  useEffect(() => follow(), []);
  return null;
};
