import { NavigationService } from '../navigation/NavigationService';
import { optionsButton } from '../navigation/optionsButton';
import { animatedSheet, type GetOptions, sheet, untitledCard } from '../navigation/presets';
import { mainRoute } from '../navigation/route';

const OPTIONS = 'purchaseAgreementOptionsBottomSheet';

const withOptions: GetOptions = props => ({
  ...untitledCard(props),
  headerRight: optionsButton(() => NavigationService.navigate(OPTIONS), OPTIONS),
});

export const purchaseAgreementRoutes = {
  purchaseAgreementMain: mainRoute(withOptions, () =>
    import('./screens/PurchaseAgreementContainer').then(file => file.PurchaseAgreementContainer),
  ),
  purchaseAgreementOptionsBottomSheet: mainRoute(animatedSheet, () =>
    import('./screens/PurchaseAgreementOptionsBottomSheet').then(
      file => file.PurchaseAgreementOptionsBottomSheet,
    ),
  ),
  purchaseAgreementInfoBottomSheet: mainRoute(sheet, () =>
    import('./screens/PurchaseAgreementInfoBottomSheet').then(
      file => file.PurchaseAgreementInfoBottomSheet,
    ),
  ),
};
