import { cardWithHeader, fadeModal, noGesture } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';
import { slideUpTransition } from '#/core/navigation/transitions';

export const preApprovalRoutes = {
  lumoraCardInStoreCheckout: mainRoute(cardWithHeader, () =>
    import('./checkout/LumoraCardInStoreCheckout').then(file => file.LumoraCardInStoreCheckout),
  ),
  lumoraCardPaymentSuccessModal: closedToLinks(
    mainRoute({ ...fadeModal, ...noGesture, ...slideUpTransition }, () =>
      import('./success/LumoraCardPaymentSuccess').then(file => file.LumoraCardPaymentSuccess),
    ),
  ),
};
