import { getIsOrderDetailRedesignEnabled } from '../../featureFlags/selectors';
import { animatedSheet, cardWithHeader, type GetOptions } from '../../navigation/presets';
import { byFlag, closedToLinks, mainRoute } from '../../navigation/route';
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
