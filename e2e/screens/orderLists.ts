import { askForNewDate } from '../support/ordersList';
import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  {
    route: 'ordersManagement',
    consumer: 'jordan',
    see: ['Due in 15 Days', 'Copper Kettle Co', 'Payment pending'],
  },
  {
    route: 'tabRoot/ordersManagement',
    consumer: 'jordan',
    phone: { flagSet: 'older' },
    see: ['Pay now', 'Pay $33.00'],
  },
  { route: 'ordersManagement', consumer: 'paused', see: ['Reactivate Account', 'Shop now'] },
  { route: 'ordersManagement', consumer: 'arrangement', see: 'View your payment schedule' },
  {
    route: 'paymentReschedulerNew',
    consumer: 'jordan',
    via: phone => askForNewDate(phone, 3921),
    see: ['Confirm date', /day, \d+(st|nd|rd|th) /],
  },
  {
    route: 'paymentReschedulingUnavailableNew',
    consumer: 'jordan',
    params: { error: 'change_payment_schedule_account_too_new' },
    see: /by new Lumora accounts/,
  },
  { route: 'paymentReschedulerConsumerLending', consumer: 'jordan', see: 'What else can you do?' },
  { route: 'paymentReschedulingHelpWebView', consumer: 'jordan', see: /FAQ's/i },
];
