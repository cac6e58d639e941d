import { NavigationService } from '#/core/navigation/NavigationService';
import { optionsButton } from '#/core/navigation/optionsButton';
import { animatedSheet, type GetOptions, sheet, untitledCard } from '#/core/navigation/presets';
import { mainRoute } from '#/core/navigation/route';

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
