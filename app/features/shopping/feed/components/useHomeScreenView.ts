import { useEffect } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { getProfileAnalyticsSuccess } from '#/core/analytics/selectors';
import { getSpotlightDisplayVariation } from '#/core/featureFlags/fieldSelectors';
import { useAppSelector } from '#/core/state/hooks';
import { getIsGuestModeActive } from '#/features/comingIn/auth/selectors';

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
