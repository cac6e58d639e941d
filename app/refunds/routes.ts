import { cardWithHeader } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const refundsRoutes = {
  refundsOrphanRefund: unbuilt(cardWithHeader),
  refundsOrphanOrder: unbuilt(cardWithHeader),
  refundsOrphanResult: unbuilt(cardWithHeader),
};
