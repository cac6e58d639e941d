import { animatedSheet } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const adsRoutes = {
  postCheckoutAdsBottomSheet: unbuilt(animatedSheet),
};
