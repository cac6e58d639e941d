import { animatedSheet, headerCard } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

export const promoWalletRoutes = {
  promoWallet: mainRoute(headerCard, () =>
    import('./screens/PromoWalletContainer').then(file => file.PromoWalletContainer),
  ),
  addPromotion: mainRoute(headerCard, () =>
    import('./screens/PromoVerifyContainer').then(file => file.PromoVerifyContainer),
  ),
  // It draws the HTML of its params.
  promoWalletTermsBottomSheet: closedToLinks(
    mainRoute(animatedSheet, () =>
      import('./screens/PromoWalletTermsBottomSheet').then(
        file => file.PromoWalletTermsBottomSheet,
      ),
    ),
  ),
};
