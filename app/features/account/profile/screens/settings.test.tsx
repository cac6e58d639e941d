import { act, fireEvent, screen } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import { NavigationService } from '#/core/navigation/NavigationService';
import {
  FETCH_CONSUMER_SESSIONS_REQUEST,
  FETCH_CONSUMER_SESSIONS_SUCCESS,
} from '#/features/account/consumer/actions';
import type { ConsumerSession } from '#/features/account/consumer/types';
import { SIGN_OUT_REQUEST } from '#/features/comingIn/auth/actions';
import { getLumoraCardRoutine } from '#/features/inStore/lumoraCard/actions';
import { getUpdateMetadata } from '#/platform/services/updates';
import { showScreen } from '#/test/showScreen';
import { LoginSettingsContainer } from './LoginSettingsContainer';
import { SessionsContainer } from './SessionsContainer';
import { SettingsContainer } from './SettingsContainer';

jest.mock('#/platform/services/updates', () => ({
  getUpdateMetadata: jest.fn(async () => null),
}));

jest.mock('#/features/service/developerMenus/ShowMeTheSecrets', () => {
  const { Text } = jest.requireActual('react-native');
  return { ShowMeTheSecrets: () => <Text>Secrets</Text> };
});

beforeAll(() => setLocale('en-AU'));

const getRows = () => screen.getAllByRole('button').map(({ props }) => props.testID);

test('the list has the rows that are switched on, and tells the running version', async () => {
  jest.mocked(getUpdateMetadata).mockResolvedValueOnce({ label: 'v7' });
  showScreen(<SettingsContainer />, {
    flags: [
      'settings-marketing-redesign',
      'eu-variant',
      'settings-show-privacy-policy-row',
      'shipment-tracking',
    ],
  });
  await screen.findByText('1.0.0.1.7');
  expect(getRows()).toEqual([
    'Profile details',
    'Payment settings',
    'Communication Settings',
    'Track packages',
    'Login settings',
    'Legal',
    'Important things',
    'Log out',
  ]);
});

test('the login settings open with fresh sessions; signing out is one press', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const { find } = showScreen(<SettingsContainer />);
  await screen.findByText('1.0.0.1');
  expect(getRows()).toEqual(['Profile details', 'Payment settings', 'Login settings', 'Log out']);
  fireEvent.press(screen.getByText('Login settings'));
  expect(find(FETCH_CONSUMER_SESSIONS_REQUEST)).toBeDefined();
  expect(navigate).toHaveBeenCalledWith('loginSettings');
  fireEvent.press(screen.getByText('Log out'));
  expect(find(SIGN_OUT_REQUEST)).toEqual({ type: SIGN_OUT_REQUEST });
});

test.each([
  [['enable-change-pin'], { showErrorOnFailure: false }],
  [[], undefined],
])('with the flags %j, the settings ask quietly for the card: %j', async (flags, payload) => {
  const { find } = showScreen(<SettingsContainer />, { flags });
  await screen.findByText('1.0.0.1');
  expect(find(getLumoraCardRoutine.TRIGGER)?.payload).toEqual(payload);
});

const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

const sessions: ConsumerSession[] = [
  { id: '1', type: 'APP', device: 'Phone', browser: 'App', lastLoginAt: minutesAgo(59) },
  { id: '2', type: 'WEB', device: 'Laptop', browser: 'Browser', lastLoginAt: minutesAgo(61) },
];
const before = [{ type: FETCH_CONSUMER_SESSIONS_SUCCESS, data: sessions }];

test('a login of the last hour counts as active', () => {
  showScreen(<SessionsContainer />, { before });
  expect(screen.getByText('App Active now')).toBeOnTheScreen();
  expect(screen.getByText('Browser an hour ago')).toBeOnTheScreen();
});

test('only who has sessions can manage them', () => {
  showScreen(<LoginSettingsContainer />);
  expect(screen.queryByText('Manage Logins')).toBeNull();
  screen.unmount();
  showScreen(<LoginSettingsContainer />, { before });
  screen.getByText('Manage Logins');
});

test('the tenth tap on the heading unfolds the developer menu', async () => {
  showScreen(<LoginSettingsContainer />);
  const tap = () => act(async () => fireEvent.press(screen.getByText('Login settings')));
  for (let taps = 0; taps < 9; taps += 1) await tap();
  expect(screen.queryByText('Secrets')).toBeNull();
  await tap();
  expect(await screen.findByText('Secrets')).toBeOnTheScreen();
});

test('its flag unfolds the developer menu at once', async () => {
  showScreen(<LoginSettingsContainer />, { flags: ['show-me-secrets'] });
  expect(await screen.findByText('Secrets')).toBeOnTheScreen();
});
