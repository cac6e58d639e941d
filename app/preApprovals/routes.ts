import { cardWithHeader, fadeModal } from '../navigation/presets';
import { closedToLinks, mainRoute } from '../navigation/route';
import { slideUpTransition } from '../navigation/transitions';

export const preApprovalRoutes = {
  lumoraCardInStoreCheckout: mainRoute(cardWithHeader, () =>
    import('./checkout/LumoraCardInStoreCheckout').then(file => file.LumoraCardInStoreCheckout),
  ),
  lumoraCardPaymentSuccessModal: closedToLinks(
    mainRoute({ ...fadeModal, ...slideUpTransition }, () =>
      import('./success/LumoraCardPaymentSuccess').then(file => file.LumoraCardPaymentSuccess),
    ),
  ),
};
