/*
 * Maps the explainer's route to a loader that imports the screen on demand.
 */
import { sheet } from '#/core/navigation/presets';
import { mainRoute } from '#/core/navigation/route';

export const applePayRoutes = {
  learnApplePayModal: mainRoute(sheet, () =>
    import('./screens/LearnApplePayModal').then(file => file.LearnApplePayModal),
  ),
};
