import { getAffiliateOfferBottomSheetV2Enable } from '#/core/featureFlags/selectors';
import { animatedSheet } from '#/core/navigation/presets';
import { byFlag, closedToLinks, mainRoute } from '#/core/navigation/route';

const redesigned = mainRoute(animatedSheet, () =>
  import('./screens/OfferBottomSheetV2').then(file => file.OfferBottomSheetV2),
);

/** A shared offer opens by its own path; no link may name these routes and hand them a store. */
export const offersRoutes = {
  offerBottomSheet: closedToLinks(
    byFlag(getAffiliateOfferBottomSheetV2Enable, {
      on: redesigned,
      off: mainRoute(animatedSheet, () =>
        import('./screens/OfferBottomSheet').then(file => file.OfferBottomSheet),
      ),
    }),
  ),
  offerBottomSheetForFeed: closedToLinks(
    byFlag(getAffiliateOfferBottomSheetV2Enable, {
      on: redesigned,
      off: mainRoute(animatedSheet, () =>
        import('./screens/OfferBottomSheetForFeed').then(file => file.OfferBottomSheetForFeed),
      ),
    }),
  ),
};
