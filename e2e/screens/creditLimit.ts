/*
 * Rows for spending limits, the payment calculator, credit checks and what follows a checkout, all
 * opened by route as jordan with the data they show given as params.
 */
import type { Screen } from '../support/screenTable';

/**
 * Four dates a fortnight apart; the calculator row looks for the third, 2031-03-29, as 'Mar 29'.
 */
const paymentDates = ['2031-03-01', '2031-03-15', '2031-03-29', '2031-04-12'];

/**
 * Amounts are given in whole dollars, not cents: 1250 is shown as '$1,250.00'.
 */
export const screens: Screen[] = [
  {
    route: 'creditLimitDisclaimer',
    consumer: 'jordan',
    params: { amount: { amount: 1250, currency: 'USD' }, renderedHtml: '<p>Agreement</p>' },
    see: ['$1,250.00', 'View Installment Agreement'],
  },
  {
    route: 'paymentCalculatorScreen',
    consumer: 'jordan',
    params: { repaymentContract: { paymentDates } },
    see: ['Payment Calculator', 'Mar 29'],
  },
  { route: 'availableToSpendModal', consumer: 'jordan', see: /This amount will change/ },
  {
    route: 'creditCheckBottomSheet',
    consumer: 'jordan',
    params: { channel: 'MOBILE_LOGIN' },
    see: ['Faster approval decisions', 'Privacy Policy'],
  },
  {
    route: 'creditCheckShopTileBottomSheet',
    consumer: 'jordan',
    params: { channel: 'MOBILE_SHOP' },
    see: ['Accept the upgrade to keep shopping', 'Privacy Policy'],
  },
  { route: 'lumoraCardReturnOrderModal', consumer: 'jordan', see: 'Refund to Lumora Card' },
  {
    route: 'postCheckoutAdsBottomSheet',
    consumer: 'jordan',
    params: { url: '', isProduct: false, context: 'instore' },
    see: ["You've unlocked partner offers", 'Free delivery for a whole year'],
  },
];
