import { animatedSheet } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const storefrontsRoutes = {
  storefrontsBottomSheet: unbuilt(animatedSheet),

  // In the shop tab, which has their presentation: navigators/tabs/StoresTabStack
  storefronts: unbuilt(),
};
