import { headerConfig } from '#/core/navigation/headerConfig';
import { cardWithHeader, cardWithoutWayBack, type GetOptions } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';
import { title } from '#/features/paying/orders/orderHelpers';
import type { ReturnStepProps } from './types';

/** The back button names the order. */
const returnStep: GetOptions = props => {
  const { order }: Partial<ReturnStepProps> = props.route.params ?? {};
  return { ...cardWithHeader(props), ...headerConfig({ ...props, backTitle: title(order) }) };
};

export const orderReturnRoutes = {
  returnOrder: closedToLinks(
    mainRoute(returnStep, () => import('./screens/ReturnOrder').then(file => file.ReturnOrder)),
  ),
  returnMoneyOrder: mainRoute(cardWithHeader, () =>
    import('./screens/ReturnMoneyOrder').then(file => file.ReturnMoneyOrder),
  ),
  returnByMail: closedToLinks(
    mainRoute(returnStep, () => import('./screens/ReturnByMail').then(file => file.ReturnByMail)),
  ),
  returnResult: closedToLinks(
    mainRoute(cardWithoutWayBack, () =>
      import('./screens/ReturnResult').then(file => file.ReturnResult),
    ),
  ),
  returnDetails: closedToLinks(
    mainRoute(returnStep, () => import('./screens/ReturnDetails').then(file => file.ReturnDetails)),
  ),
};
