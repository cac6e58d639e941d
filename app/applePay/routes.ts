import { sheet } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const applePayRoutes = {
  learnApplePayModal: unbuilt(sheet),
};
