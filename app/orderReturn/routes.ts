import { cardWithHeader } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const orderReturnRoutes = {
  returnOrder: unbuilt(cardWithHeader),
  returnMoneyOrder: unbuilt(cardWithHeader),
  returnByMail: unbuilt(cardWithHeader),
  returnResult: unbuilt(cardWithHeader),
  returnDetails: unbuilt(cardWithHeader),
};
