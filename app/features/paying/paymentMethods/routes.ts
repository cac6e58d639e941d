import {
  alwaysAnimatedSheet,
  cardWithHeader,
  profileCard,
  profileCardNamed,
  sheet,
} from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

export const paymentMethodsRoutes = {
  paymentMethods: mainRoute(profileCardNamed('consumer.profileTab.payments'), () =>
    import('./list/PaymentListContainer').then(file => file.PaymentListContainer),
  ),
  paymentDetails: closedToLinks(
    mainRoute(profileCard, () =>
      import('./details/PaymentDetails').then(file => file.PaymentDetails),
    ),
  ),
  preferredPaymentMethodBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./sheets/PreferredPaymentMethodBottomSheet').then(
        file => file.PreferredPaymentMethodBottomSheet,
      ),
    ),
  ),
  removePaymentMethodBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./sheets/RemovePaymentMethodBottomSheet').then(
        file => file.RemovePaymentMethodBottomSheet,
      ),
    ),
  ),
  removePaymentMethodFailureBottomSheet: mainRoute(sheet, () =>
    import('./sheets/RemovePaymentMethodFailureBottomSheet').then(
      file => file.RemovePaymentMethodFailureBottomSheet,
    ),
  ),
  removePaymentMethodFailureCardBottomSheet: mainRoute(sheet, () =>
    import('./sheets/KeepOneCardBottomSheet').then(file => file.KeepOneCardBottomSheet),
  ),
  reportCardContainer: mainRoute(profileCard, () =>
    import('./report/ReportCardContainer').then(file => file.ReportCardContainer),
  ),
  reportCardBottomSheet: closedToLinks(
    mainRoute(alwaysAnimatedSheet, () =>
      import('./report/ReportCardBottomSheet').then(file => file.ReportCardBottomSheet),
    ),
  ),
  lumoraCardPaymentList: {
    ...mainRoute(cardWithHeader, () =>
      import('./inStore/PaymentListContainer').then(file => file.PaymentListContainer),
    ),
    initialParams: { showDoneButton: true },
  },
};
