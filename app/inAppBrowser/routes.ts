/*
 * Declares the browser's routes, each wrapped in closedToLinks. The full browser and the bottom
 * sheet load their screens through import(); the portal redirect has only a preset.
 */
import { lockedModal, sheet } from '../navigation/presets';
import { closedToLinks, mainRoute, unbuilt } from '../navigation/route';

export const inAppBrowserRoutes = {
  inAppBrowser: closedToLinks(
    mainRoute(lockedModal, () =>
      import('./screens/LMInAppBrowser').then(file => file.LMInAppBrowser),
    ),
  ),
  inAppBrowserBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./screens/InAppBrowserBottomSheet').then(file => file.InAppBrowserBottomSheet),
    ),
  ),
  portalRedirectWebView: closedToLinks(unbuilt(lockedModal)),
};
