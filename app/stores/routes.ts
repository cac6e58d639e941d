import { getAffiliateOfferBottomSheetV2Enable } from '../featureFlags/selectors';
import { animatedSheet, slide, whiteCard } from '../navigation/presets';
import { byFlag, unbuilt } from '../navigation/route';

export const storesRoutes = {
  offerBottomSheet: byFlag(getAffiliateOfferBottomSheetV2Enable, {
    on: unbuilt(animatedSheet),
    off: unbuilt(animatedSheet),
  }),
  categoryScreenModal: unbuilt({ ...slide, cardStyle: whiteCard }),
  categoryScreenFiltersModal: unbuilt(animatedSheet),

  // In the shop tab and the small stacks, which have their presentation: navigators/
  storesNavigator: unbuilt(),
  shopDirectory: unbuilt(),
  categoryScreen: unbuilt(),
  storeDetailModal: unbuilt(),
  categoriesMenuRoot: unbuilt(),
};
