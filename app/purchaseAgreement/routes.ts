import { animatedSheet, sheet, untitledCard } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const purchaseAgreementRoutes = {
  purchaseAgreementMain: unbuilt(untitledCard),
  purchaseAgreementOptionsBottomSheet: unbuilt(animatedSheet),
  purchaseAgreementInfoBottomSheet: unbuilt(sheet),
};
