import { getIsOrderDetailRedesignEnabled } from '#/core/featureFlags/selectors';
import { animatedSheet, cardWithHeader, type GetOptions } from '#/core/navigation/presets';
import { byFlag, closedToLinks, mainRoute } from '#/core/navigation/route';
import { orderHeader, orderHeaderV2 } from './headers';

const withoutHeader: GetOptions = props => ({ ...cardWithHeader(props), headerShown: false });

export const orderDetailRoutes = {
  orderMain: byFlag(getIsOrderDetailRedesignEnabled, {
    on: mainRoute(orderHeaderV2, () =>
      import('./v2/OrderContainerNewV2').then(file => file.OrderContainerNewV2),
    ),
    off: mainRoute(orderHeader, () =>
      import('./v1/OrderContainerNew').then(file => file.OrderContainerNew),
    ),
  }),
  orderPpaWebview: closedToLinks(
    mainRoute(withoutHeader, () =>
      import('./documents/OrderPpaWebview').then(file => file.OrderPpaWebview),
    ),
  ),
  orderOptionsBottomSheetNew: closedToLinks(
    mainRoute(animatedSheet, () =>
      import('./menu/OrderOptionsBottomSheetNew').then(file => file.OrderOptionsBottomSheetNew),
    ),
  ),
  orderOptionsBottomSheetNewV2: closedToLinks(
    mainRoute(animatedSheet, () =>
      import('./menu/OrderOptionsBottomSheetNewV2').then(file => file.OrderOptionsBottomSheetNewV2),
    ),
  ),
};
