import { sheet, slide, whiteCard } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

export const carbonOffsetRoutes = {
  carbonOffsetScreen: mainRoute({ ...slide, presentation: 'card', cardStyle: whiteCard }, () =>
    import('./screens/CarbonOffsetScreen').then(file => file.CarbonOffsetScreen),
  ),
  carbonOffsetInformationScreen: mainRoute(slide, () =>
    import('./screens/CarbonOffsetInformationScreen').then(
      file => file.CarbonOffsetInformationScreen,
    ),
  ),
  carbonOffsetProjectDirectory: mainRoute(slide, () =>
    import('./screens/CarbonOffsetProjectDirectory').then(
      file => file.CarbonOffsetProjectDirectory,
    ),
  ),
  carbonOffsetPatchCheckoutScreen: mainRoute(slide, () =>
    import('./checkout/CarbonOffsetPatchCheckoutScreen').then(
      file => file.CarbonOffsetPatchCheckoutScreen,
    ),
  ),
  carbonOffsetEntryBottomSheet: mainRoute(sheet, () =>
    import('./screens/CarbonOffsetEntryBottomSheet').then(
      file => file.CarbonOffsetEntryBottomSheet,
    ),
  ),
  carbonOffsetWhatsThisBottomSheet: mainRoute(sheet, () =>
    import('./screens/CarbonOffsetWhatsThisBottomSheet').then(
      file => file.CarbonOffsetWhatsThisBottomSheet,
    ),
  ),
  carbonOffsetPatchProjectDetailsBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./screens/CarbonOffsetPatchProjectDetailsBottomSheet').then(
        file => file.CarbonOffsetPatchProjectDetailsBottomSheet,
      ),
    ),
  ),
};
