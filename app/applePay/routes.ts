/*
 * Registers the Apple Pay explanation as a sheet, imported on demand.
 */
import { sheet } from '../navigation/presets';
import { mainRoute } from '../navigation/route';

export const applePayRoutes = {
  learnApplePayModal: mainRoute(sheet, () =>
    import('./screens/LearnApplePayModal').then(file => file.LearnApplePayModal),
  ),
};
