/*
 * Registers the ads sheet shown after checkout, loaded on demand and wrapped in closedToLinks.
 */
import { animatedSheet } from '../navigation/presets';
import { closedToLinks, mainRoute } from '../navigation/route';

export const adsRoutes = {
  postCheckoutAdsBottomSheet: closedToLinks(
    mainRoute(animatedSheet, () =>
      import('./postCheckout/PostCheckoutAds').then(file => file.PostCheckoutAds),
    ),
  ),
};
