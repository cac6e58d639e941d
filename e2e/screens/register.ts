import type { Screen } from '../support/screenTable';

const older = { flagSet: 'older' } as const;

export const screens: Screen[] = [
  {
    route: 'launch/register',
    consumer: 'nobody',
    params: { registrationRedesignEnabled: true },
    see: ['Create a new account', 'Mobile number'],
  },
  { route: 'launch/registrationContainer', consumer: 'nobody', see: 'Create a new account' },
  {
    route: 'launch/register',
    consumer: 'nobody',
    phone: older,
    see: ['Create account', 'Privacy'],
  },
  { route: 'launch/verify', consumer: 'nobody', phone: older, see: 'Resend SMS code' },
  { route: 'launch/registerName', consumer: 'jordan', see: ['Your details', /consumer reports/] },
  { route: 'registerSkipBottomSheet', consumer: 'jordan', see: 'Yes, I want to go back' },
  {
    route: 'registerAddressBottomSheet',
    consumer: 'jordan',
    params: { searchEntryFocused: false, address: {} },
    see: ['Zip code', 'Confirm address'],
  },
  {
    route: 'launch/registerAddressSearch',
    consumer: 'jordan',
    see: ['Your address', 'Enter manually instead'],
  },
  {
    route: 'launch/registerAddressManual',
    consumer: 'jordan',
    params: { address: { state: 'OR' } },
    see: 'OREGON',
  },
  { route: 'launch/registerAddCard', consumer: 'jordan', see: ['Scan card', /240 Pine Street/] },
  {
    route: 'launch/registerAddCardV2',
    consumer: 'jordan',
    see: [/Skip this step/, /240 Pine Street/],
  },
  { route: 'launch/registerForPushNotifications', consumer: 'jordan', see: 'Allow notifications' },
  {
    route: 'launch/registerForPushNotificationsV2',
    consumer: 'jordan',
    see: 'Enable notifications',
  },
  { route: 'launch/creditLoading', consumer: 'jordan', see: /Please wait/ },
  {
    route: 'launch/preApprovedSpendPrompt',
    consumer: 'emma',
    see: ['Available amount up to', /£\d/],
  },
  { route: 'termsModal', consumer: 'jordan', see: ['Terms of Service', 'Agree and continue'] },
  { route: 'idCheckTermsModal', consumer: 'emma', see: [/over 18/, 'Disagree and close'] },
  { route: 'crpWebView', consumer: 'olivia', see: 'Credit Reporting Policy' },
];
