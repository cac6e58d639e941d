/*
 * Lists the screens of the single-use-card flow with their presentation; only the browser is
 * wrapped in closedToLinks. Spreading a preset before cardStyle keeps its other options.
 */
import { lockedModal, modal, transparentCard } from '../navigation/presets';
import { closedToLinks, unbuilt } from '../navigation/route';

export const ghostCardRoutes = {
  ghostCardBrowser: closedToLinks(unbuilt(lockedModal)),
  ghostCardPurchaseAmountScreen: unbuilt({ ...lockedModal, cardStyle: transparentCard }),
  ghostCardConfirmCheckout: unbuilt(lockedModal),
  ghostCardInsufficientAmount: unbuilt({ ...modal, cardStyle: transparentCard }),
  ghostCardCancelScreen: unbuilt(lockedModal),
};
