import { lockedModal, transparentCard } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

/** The browser's page stays in sight under a sheet. */
const overBrowser = { ...lockedModal, cardStyle: transparentCard, detachPreviousScreen: false };
/** Android may show a page that was taken away for a while as blank, until it is touched. */
const hidingBrowser = { ...lockedModal, detachPreviousScreen: false };

/** Their params hold a card or its tokens, so no link opens any of them. */
export const ghostCardRoutes = {
  ghostCardBrowser: closedToLinks(
    mainRoute(lockedModal, () =>
      import('./browser/GhostCardBrowser').then(file => file.GhostCardBrowser),
    ),
  ),
  ghostCardPurchaseAmountScreen: closedToLinks(
    mainRoute(overBrowser, () =>
      import('./checkout/amount/GhostCardPurchaseAmountScreen').then(
        file => file.GhostCardPurchaseAmountScreen,
      ),
    ),
  ),
  portalRedirectWebView: closedToLinks(
    mainRoute(hidingBrowser, () =>
      import('./checkout/PortalRedirectWebView').then(file => file.PortalRedirectWebView),
    ),
  ),
  ghostCardConfirmCheckout: closedToLinks(
    mainRoute(hidingBrowser, () =>
      import('./checkout/GhostCardConfirmCheckoutScreen').then(
        file => file.GhostCardConfirmCheckoutScreen,
      ),
    ),
  ),
  ghostCardInsufficientAmount: closedToLinks(
    mainRoute(overBrowser, () =>
      import('./checkout/GhostCardInsufficientAmountScreen').then(
        file => file.GhostCardInsufficientAmountScreen,
      ),
    ),
  ),
  ghostCardCancelScreen: closedToLinks(
    mainRoute(hidingBrowser, () =>
      import('./checkout/GhostCardCancelScreen').then(file => file.GhostCardCancelScreen),
    ),
  ),
};
