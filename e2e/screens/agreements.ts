/*
 * Rows for jordan's pre-orders and recurring payments. Most are opened by route with their params,
 * while the list and the change of payment method are reached through via. A via has to end on the
 * row's own route, because the runner then only waits for that route and does not open it.
 */
import { openAgreementList, openMethodChange } from '../support/agreements';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  {
    route: 'purchaseAgreementMain',
    consumer: 'jordan',
    params: { purchaseAgreementId: 351 },
    see: ['Marlow Sofas', '$781.20', 'ONLINE # 351'],
  },
  {
    route: 'purchaseAgreementOptionsBottomSheet',
    consumer: 'jordan',
    see: /Change payment method/i,
  },
  { route: 'purchaseAgreementInfoBottomSheet', consumer: 'jordan', see: "What's a pre-order?" },
  {
    route: 'recurringPaymentsList',
    consumer: 'jordan',
    via: openAgreementList,
    see: 'Oak Street Barbers',
  },
  {
    route: 'recurringPaymentsDetails',
    consumer: 'jordan',
    params: { billingAgreementId: 301 },
    see: ['Cancel Recurring Payment', 'remaining', 'Paid'],
  },
  {
    route: 'agreementChangePaymentMethod',
    consumer: 'jordan',
    // The change of method starts from the details of agreement 302, so that screen is opened
    // first; the neighbouring rows use 301.
    via: async phone => {
      await openRoute(phone, 'recurringPaymentsDetails', { billingAgreementId: 302 });
      await openMethodChange(phone);
    },
    see: ['For upcoming recurring payments.', 'Checking accounts cannot be used for this payment.'],
  },
  {
    route: 'cancelRecurringPaymentBottomSheet',
    consumer: 'jordan',
    params: { agreementId: 301 },
    see: 'Are you sure you wish to cancel your recurring payment?',
  },
];
