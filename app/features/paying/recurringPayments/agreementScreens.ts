import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName } from '#/core/navigation/routeParams';
import type { BillingAgreementId } from './types';

// A flow outlives the screen that started it: it asks what is still open before it tells or closes anything.

const isOpen = (routeName: RouteName, param: string) => (id: BillingAgreementId) =>
  NavigationService.openRoutes().some(
    ({ name, params = {} }) =>
      name === routeName && String(Reflect.get(params, param)) === String(id),
  );

export const isShowingAgreement = isOpen('recurringPaymentsDetails', 'billingAgreementId');
export const isChangingMethod = isOpen('agreementChangePaymentMethod', 'agreementId');
