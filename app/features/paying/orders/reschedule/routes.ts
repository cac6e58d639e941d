import { modal, untitledCard } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

export const orderRescheduleRoutes = {
  paymentReschedulerNew: closedToLinks(
    mainRoute(untitledCard, () =>
      import('./screens/PaymentReschedulerContainerNew').then(
        file => file.PaymentReschedulerContainerNew,
      ),
    ),
  ),
  paymentReschedulingUnavailableNew: mainRoute(untitledCard, () =>
    import('./screens/PaymentReschedulingUnavailableNew').then(
      file => file.PaymentReschedulingUnavailableNew,
    ),
  ),
  paymentReschedulerConsumerLending: mainRoute(untitledCard, () =>
    import('./screens/PaymentReschedulerConsumerLending').then(
      file => file.PaymentReschedulerConsumerLending,
    ),
  ),
  paymentReschedulingHelpWebView: mainRoute(modal, () =>
    import('./screens/PaymentReschedulingHelp').then(file => file.PaymentReschedulingHelp),
  ),
};
