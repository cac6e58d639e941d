import type { OpenRoute } from '#/core/navigation/presence';
import type { RouteName } from '#/core/navigation/routeParams';
import type { BillingAgreementId } from './types';

const forAgreement =
  (routeName: RouteName, param: string) =>
  (id: BillingAgreementId) =>
  ({ name, params = {} }: OpenRoute) =>
    name === routeName && String(Reflect.get(params, param)) === String(id);

export const showingAgreement = forAgreement('recurringPaymentsDetails', 'billingAgreementId');
export const changingMethod = forAgreement('agreementChangePaymentMethod', 'agreementId');
