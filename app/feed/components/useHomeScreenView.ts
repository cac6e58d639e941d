import { useEffect } from 'react';

import { amplitudeClient } from '../../analytics/facade';
import { getProfileAnalyticsSuccess } from '../../analytics/selectors';
import { getIsGuestModeActive } from '../../auth/selectors';
import { getSpotlightDisplayVariation } from '../../featureFlags/fieldSelectors';
import { useAppSelector } from '../../state/hooks';

/** A consumer's view waits for their profile, so that the event carries it. */
export const useHomeScreenView = () => {
  const isGuest = useAppSelector(getIsGuestModeActive);
  const isProfileAnalyticsLoaded = useAppSelector(getProfileAnalyticsSuccess);
  const shopSpotlightDisplayVariation = useAppSelector(getSpotlightDisplayVariation);
  useEffect(() => {
    if (!isGuest && !isProfileAnalyticsLoaded) return;
    amplitudeClient.logEventWithProps('ShopDirectory - HomeScreen - View', {
      'kevel_shop_spotlight_display.variation': shopSpotlightDisplayVariation,
    });
  }, [isGuest, isProfileAnalyticsLoaded, shopSpotlightDisplayVariation]);
};
