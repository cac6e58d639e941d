import { openMethod, press } from '../support/paymentMethods';
import type { Phone } from '../support/phone';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

const from =
  (method: RegExp, ...buttons: string[]) =>
  async (phone: Phone) => {
    await openRoute(phone, 'paymentMethods');
    await openMethod(phone, method);
    for (const name of buttons) await press(phone, name);
  };

const REMOVE = 'Remove this payment method';
const REPORT = 'Report: Lost/stolen';

export const screens: Screen[] = [
  {
    route: 'paymentMethods',
    consumer: 'jordan',
    see: ['$jordan-pays', '•••• 4242', 'Bayside Bank'],
  },
  { route: 'paymentMethods', consumer: 'first', see: /no active payment methods/ },
  { route: 'paymentDetails', consumer: 'jordan', via: from(/0008/), see: ['Saved card', REMOVE] },
  {
    route: 'paymentDetails',
    consumer: 'jordan',
    via: from(/6789/),
    see: ['Saved checking account', 'Just so you know'],
  },
  {
    route: 'preferredPaymentMethodBottomSheet',
    consumer: 'jordan',
    via: from(/6789/, 'Set as preferred'),
    see: ['Yes, make preferred', /ending in 6789/],
  },
  {
    route: 'removePaymentMethodBottomSheet',
    consumer: 'jordan',
    via: from(/0008/, REMOVE),
    see: 'Remove MASTERCARD •••• 0008?',
  },
  {
    route: 'removePaymentMethodFailureBottomSheet',
    consumer: 'jordan',
    via: from(/6789/, REMOVE),
    see: /linked to an outstanding order/,
  },
  {
    route: 'removePaymentMethodFailureCardBottomSheet',
    consumer: 'jordan',
    see: 'You need at least 1 debit or credit card',
  },
  {
    route: 'reportCardContainer',
    consumer: 'jordan',
    via: from(/0008/, REPORT),
    see: ['Select your card(s)', 'Discover •••• 1117'],
  },
  {
    route: 'reportCardBottomSheet',
    consumer: 'jordan',
    via: from(/0008/, REPORT, 'Confirm'),
    see: 'Mastercard •••• 0008 Stolen',
  },
  { route: 'reportCardBottomSheet', consumer: 'jordan', see: /once a year/ },
  {
    route: 'lumoraCardPaymentList',
    consumer: 'jordan',
    see: ['Select a payment method', '•••• 4242', /we’ve disabled these options/],
  },
];
