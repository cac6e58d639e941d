/*
 * Names the routes of the storefront sheet and the storefront page, each with a function that
 * imports its component when called; the sheet is also wrapped in `closedToLinks`, the page isn't.
 */
import { animatedSheet } from '#/core/navigation/presets';
import { closedToLinks, mainRoute, route } from '#/core/navigation/route';

export const storefrontsRoutes = {
  storefrontsBottomSheet: closedToLinks(
    mainRoute(animatedSheet, () =>
      import('./entry/StorefrontsBottomSheet').then(file => file.StorefrontsBottomSheet),
    ),
  ),

  // In the shop tab, which has its presentation: navigators/tabs/StoresTabStack
  storefronts: route(() =>
    import('./screen/StorefrontsComponent').then(file => file.StorefrontsComponent),
  ),
};
