/*
 * Maps each route to a card or sheet preset and a loader, whose dynamic import picks the named
 * container out of its module. The two screens that change an agreement are also wrapped in
 * `closedToLinks`; the list and the details are not.
 */
import { headerCard, profileCardNamed, sheet, untitledCard } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

/**
 * The method screen passes its own key on as `routeName`, so the two must be renamed together.
 */
export const recurringPaymentsRoutes = {
  recurringPaymentsList: mainRoute(
    profileCardNamed('orders.recurringPaymentsDetails.backButton'),
    () =>
      import('./screens/RecurringPaymentsListContainer').then(
        file => file.RecurringPaymentsListContainer,
      ),
  ),
  recurringPaymentsDetails: mainRoute(headerCard, () =>
    import('./screens/RecurringPaymentsDetailsContainer').then(
      file => file.RecurringPaymentsDetailsContainer,
    ),
  ),
  agreementChangePaymentMethod: closedToLinks(
    mainRoute(untitledCard, () =>
      import('./screens/AgreementChangePaymentMethodContainer').then(
        file => file.AgreementChangePaymentMethodContainer,
      ),
    ),
  ),
  // It doesn't say which agreement it cancels.
  cancelRecurringPaymentBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./screens/CancelRecurringPaymentBottomSheet').then(
        file => file.CancelRecurringPaymentBottomSheet,
      ),
    ),
  ),
};
