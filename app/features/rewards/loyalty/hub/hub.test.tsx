import { fireEvent, screen } from '@testing-library/react-native';

import { addNotificationItem } from '#/features/account/notices/actions';
import { getNotificationsCountByChannels } from '#/features/account/notices/selectors';
import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import {
  GET_OFFERS_REQUEST,
  updateShowHubTutorial,
  updateShowUnlockedTierBottomSheet,
} from '../actions';
import { LoyaltyScreen } from './LoyaltyScreen';

jest.mock('#/core/sharedComponents/text/LMHtmlText', () => ({ LMHtmlText: () => null }));

const STATUS = 'GET loyalty-status-v2';
const JOIN = 'PUT change-enrollment';
const FAILED = 'Something went wrong. Please try again.';
/** Enough for the hub to paint its next step. */
const PAINT = 100;

const open = async (name: string, { flags = {}, tutorial = false, params = {} } = {}) => {
  const app = await startApp(name, { flags });
  await app.send(updateShowHubTutorial(tutorial));
  await app.show(<LoyaltyScreen {...params} />);
  await app.pass(PAINT);
  await app.pass(PAINT);
  return app;
};

const findTexts = (...texts: string[]) => texts.filter(text => screen.queryByText(text));

const PARTS = [
  '150 points',
  'Late payments made',
  'Mint benefits',
  'More ways to earn points',
  'Join Nuvra Rewards',
];

test.each([
  ['a member', 'jordan', [0, 2, 3]],
  ['a member who is locked out', 'late', [1, 2]],
  ['who has not joined', 'rewards', [2, 3, 4]],
  ['who is held out', 'rewards-none', []],
])('%s sees the right parts', async (_who, name, parts) => {
  await open(name);
  expect(findTexts(...PARTS)).toEqual(parts.map(part => PARTS[part]));
  expect(!!screen.queryByTestId('backBtn')).toBe(parts.length === 0);
});

test('joining hides the panel until the answer, which a failure keeps away', async () => {
  const app = await open('rewards');
  app.backEnd.fail(JOIN, '500');
  const panel = () => screen.queryByRole('button', { name: 'Join Nuvra Rewards' });
  fireEvent.press(panel()!);
  expect(panel()).toBeNull();
  await app.settle();
  expect(panel()).toBeNull();
  expect(screen.getAllByText(FAILED)).toHaveLength(4);

  app.backEnd.mend();
  app.backEnd.calls.length = 0;
  fireEvent.press(screen.getAllByText('Try again')[0]);
  await app.settle();
  expect(app.backEnd.callsOf(STATUS)).toHaveLength(1);
  fireEvent.press(panel()!);
  await app.settle();
  expect(app.backEnd.callsOf(JOIN)).toHaveLength(1);
  expect(panel()).toBeNull();
  expect(screen.queryByText(FAILED)).toBeNull();
});

test('the tutorial goes first, then the sheet for a new tier', async () => {
  const app = await open('jordan', { tutorial: true });
  await app.send(updateShowUnlockedTierBottomSheet(true));
  expect(app.navigator.screens).toEqual(['loyaltyHubTutorialScreen']);
  await app.send(updateShowHubTutorial(false));
  expect(app.navigator.current()).toBe('loyaltyTierUnlockedBottomSheet');
});

test('it takes the dot off its tab, and loads the offers again for who asks', async () => {
  const app = await open('jordan', { params: { reloadOffers: true } });
  await app.send(addNotificationItem({ channel: 'loyalty', text: 'New Tier Unlocked' }));
  expect(getNotificationsCountByChannels(['loyalty'])(app.getState())).toBe(0);
  const asked = app.actions.filter(({ type }) => type === GET_OFFERS_REQUEST);
  expect(asked.length).toBeGreaterThan(1);
});

const LINKED = 'Pay in a shop with your card';

test('a bonus leads a member on, and anybody else to joining', async () => {
  const member = await open('jordan', { flags: { 'in-app-browser': true } });
  fireEvent.press(screen.getByText(LINKED));
  await member.settle();
  expect(member.navigator.screens).toHaveLength(1);
  expect(eventsNamed('Loyalty - Bonus Point - Pressed')).toMatchObject([{ title: LINKED }]);
  // Without a link it leads nowhere.
  fireEvent.press(screen.getByText('Get the app'));

  const other = await open('rewards');
  fireEvent.press(screen.getByText(LINKED));
  expect(other.navigator.params()).toEqual({
    logParams: { currentScreen: 'Hub', triggerContext: 'Bonus Point' },
  });
});

test('challenges are no way to points where they are off', async () => {
  const CHALLENGES = [
    'Buy from two shops that are new to you this month',
    'Win a challenge with friends',
  ];
  await open('jordan');
  expect(findTexts(...CHALLENGES)).toEqual(CHALLENGES);
  await open('jordan', {
    flags: { 'loyalty-v2-point-challenges': false, 'group-point-challenges': false },
  });
  expect(findTexts(...CHALLENGES)).toEqual([]);
});
