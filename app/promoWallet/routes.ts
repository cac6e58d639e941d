import { animatedSheet, headerCard } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const promoWalletRoutes = {
  promoWallet: unbuilt(headerCard),
  addPromotion: unbuilt(headerCard),
  promoWalletTermsBottomSheet: unbuilt(animatedSheet),
};
