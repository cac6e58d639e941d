import { setSettings, settings } from '#/core/config/settings';
import { setLocale } from '#/core/i18n/locale';
import type { RootState } from '#/core/state/types';
import { initialState } from './reducer';
import * as selectors from './selectors';
import type { ConsumerState, DeliveryAddress } from './types';
import { getVerificationStepLabelsV2 } from './verificationStepLabels';

const stateWith = (consumer: Partial<ConsumerState>) =>
  ({ consumer: { ...initialState, ...consumer } }) as RootState;

test.each([
  ['GB', 'en-NZ', 'GB'],
  [null, 'en-NZ', 'NZ'],
  [null, 'fr-CA', 'US'],
] as const)('country %s with the locale %s: %s', async (countryCode, locale, expected) => {
  setSettings({ ...settings, defaultRegion: 'NORTH_AMERICA' });
  await setLocale(locale);
  expect(selectors.getCountryCode(stateWith({ countryCode }))).toBe(expected);
});

test.each([
  ['none yet', null, { name: '', address: null }],
  ['an empty one', {}, { name: '', address: '' }],
  [
    'a consumer with a surname only',
    {
      name: { givenNames: '-', surname: 'Suharto' },
      address: { postcode: '2000', line1: '1 High St', line2: '', suburb: 'Sydney', state: null },
    },
    { name: 'Suharto', address: '1 High St, Sydney, 2000' },
  ],
])('texts of a profile: %s', (_, profile, { name, address }) => {
  const state = stateWith({ profile });
  expect(selectors.getProfileName(state)).toBe(name);
  expect(selectors.getFormattedAddress(state)).toBe(address);
});

test('lists delivery addresses latest first, but prefers the first of the preferred', () => {
  const address = (id: number, preferred: boolean) =>
    ({ id, preferred, address1: `${id} Low St`, address2: '', state: 'NSW' }) as DeliveryAddress;
  const state = stateWith({ deliveryAddresses: [9, 10, 2].map(id => address(id, id !== 9)) });
  expect(selectors.getConsumerDeliveryAddresses(state).map(({ id }) => id)).toEqual([10, 9, 2]);
  expect(selectors.getPreferredDeliveryAddressFormatted(state)).toBe('10 Low St, NSW');
});

test.each([
  ['PAYMENT_ARRANGEMENT', true, false],
  ['WRITTEN_OFF', false, true],
  ['REGISTERED', false, false],
] as const)('account status %s', (accountStatus, restricted, suspended) => {
  const state = stateWith({ accountStatus });
  expect(selectors.getHasRestrictedAccount(state)).toBe(restricted);
  expect(selectors.getHasSuspendedAccount(state)).toBe(suspended);
});

test('labels the steps of a contact change', async () => {
  await setLocale('en-AU');
  const labels = (verificationStep: ConsumerState['verificationStep']) =>
    getVerificationStepLabelsV2(stateWith({ verificationStep }));
  expect(labels('ChangeMobile-SetNewMobile')).toMatchObject({
    header: "We'll need to verify your email address",
    resend: 'Resend email code',
  });
  expect(labels('ChangeEmail-VerifyNewEmail').resend).toBeNull();
  expect(labels(null)).toEqual({ header: ' ', subheader: ' ', resend: null });
});
