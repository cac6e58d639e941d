import { sheet, slide, whiteCard } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const carbonOffsetRoutes = {
  carbonOffsetScreen: unbuilt({
    ...slide,
    presentation: 'card',
    cardStyle: whiteCard,
    headerShown: false,
  }),
  carbonOffsetInformationScreen: unbuilt(slide),
  carbonOffsetProjectDirectory: unbuilt(slide),
  carbonOffsetPatchCheckoutScreen: unbuilt(slide),
  carbonOffsetEntryBottomSheet: unbuilt(sheet),
  carbonOffsetPatchProjectDetailsBottomSheet: unbuilt(sheet),
  carbonOffsetWhatsThisBottomSheet: unbuilt(sheet),
};
