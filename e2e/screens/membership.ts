import type { Phone } from '../support/phone';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

const invoice = {
  invoiceId: '120004',
  status: 'unpaid',
  dateDue: '2026-03-01',
  billingPeriodStartDate: '2026-03-01',
  billingPeriodEndDate: '2026-03-31',
  amountDueMoney: { amount: '9.99', currency: 'USD' },
  paymentMethod: { brand: 'VISA', truncatedNumber: '4242' },
  pdfUrl: 'https://billing.example/120004.pdf',
};

/** The app asks for the payment's outcome for half a minute. */
const waitForPayment = async (phone: Phone) => {
  await phone.context.route(/billing-status\?/, route =>
    route.fulfill({
      headers: { 'access-control-allow-origin': '*' },
      json: { status: 'Pending' },
    }),
  );
  await openRoute(phone, 'membershipBillingStatus', { referenceId: '1' });
};

const joining: Omit<Screen, 'consumer'>[] = [
  { route: 'membershipSignUpScreen', see: ['Get started', '$9.99 a month', 'Coming soon'] },
  { route: 'membershipConfirmPurchase', see: [/charge of \$9.99 today/, 'Continue application'] },
  { route: 'membershipBillingError', see: 'Sufficient funds' },
  { route: 'membershipBillingTimeout', see: 'Please do not try again until we notify you.' },
  { route: 'membershipFrozenCredit', see: 'Contact Experian' },
  { route: 'membershipInvoices', see: 'You have no invoices at this time.' },
  {
    route: 'lumoraCardAddCardForMembershipError',
    params: { refunded: true },
    see: /refund on your first month’s fee of \$9.99/,
  },
  { route: 'lumoraCardAddCardForMembershipError', see: 'Contact support to get a refund' },
];

const asMember: Omit<Screen, 'consumer'>[] = [
  {
    route: 'membershipManagement',
    see: [/renews .* for \$9\.99/, 'Invoice history', /issued by Sutton Bank/],
  },
  { route: 'membershipInvoice', params: { invoice }, see: ['Due Mar 1, 2026', '•••• 4242'] },
  { route: 'membershipCancellation', see: [/^After \w+, /, 'Keep benefits'] },
  { route: 'membershipCancelled', see: 'How can I rejoin?' },
  { route: 'membershipWelcome', see: ['Shop now', /registered trademark/] },
  { route: 'membershipCardUpgrade', see: ['Shop now', 'Lumora Card replaced in your wallet'] },
];

export const screens: Screen[] = [
  ...joining.map(row => ({ ...row, consumer: 'jordan' })),
  ...asMember.map(row => ({ ...row, consumer: 'member' })),
  {
    consumer: 'member-nocard',
    route: 'membershipManagement',
    see: ['Tap and pay anywhere', 'Set up the card', /registered trademark/],
  },
  {
    consumer: 'member-nocard',
    route: 'membershipIneligibleScreen',
    see: 'Learn more about Lumora Card',
  },
  { consumer: 'member-approved', route: 'membershipConfirmation', see: 'Submit application' },
  {
    consumer: 'member-approved',
    route: 'membershipBillingStatus',
    via: waitForPayment,
    see: ["Please don't close this screen", /issued by Sutton Bank/],
  },
];
