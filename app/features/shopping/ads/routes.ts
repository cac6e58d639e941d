/*
 * Registers the post-checkout ads sheet as a route and loads its component through a dynamic
 * import, apart from this table.
 */
import { animatedSheet } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

export const adsRoutes = {
  postCheckoutAdsBottomSheet: closedToLinks(
    mainRoute(animatedSheet, () =>
      import('./postCheckout/PostCheckoutAds').then(file => file.PostCheckoutAds),
    ),
  ),
};
