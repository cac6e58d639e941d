import { getAffiliateOfferBottomSheetV2Enable } from '../featureFlags/selectors';
import { animatedSheet } from '../navigation/presets';
import { byFlag, unbuilt } from '../navigation/route';

export const feedRoutes = {
  offerBottomSheetForFeed: byFlag(getAffiliateOfferBottomSheetV2Enable, {
    on: unbuilt(animatedSheet),
    off: unbuilt(animatedSheet),
  }),

  // In the shop tab, which has their presentation: navigators/tabs/StoresTabStack
  builderPage: unbuilt(),
};
