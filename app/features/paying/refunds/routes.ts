/*
 * Ties the flow's route names to screens that are imported on demand. The order screen needs a
 * `refund` param and the result an `orderName`; the refund picker needs none.
 */
import { cardWithHeader } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

export const refundsRoutes = {
  refundsOrphanRefund: mainRoute(cardWithHeader, () =>
    import('./screens/RefundsOrphanRefund').then(file => file.RefundsOrphanRefund),
  ),
  refundsOrphanOrder: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/RefundsOrphanOrder').then(file => file.RefundsOrphanOrder),
    ),
  ),
  refundsOrphanResult: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/RefundsOrphanResult').then(file => file.RefundsOrphanResult),
    ),
  ),
};
