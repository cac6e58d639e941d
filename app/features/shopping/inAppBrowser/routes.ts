import { lockedModal, sheet } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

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
};
