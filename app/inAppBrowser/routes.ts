import { lockedModal, sheet } from '../navigation/presets';
import { closedToLinks, unbuilt } from '../navigation/route';

export const inAppBrowserRoutes = {
  inAppBrowser: closedToLinks(unbuilt(lockedModal)),
  inAppBrowserBottomSheet: closedToLinks(unbuilt(sheet)),
  portalRedirectWebView: closedToLinks(unbuilt(lockedModal)),
};
