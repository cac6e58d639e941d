import { setLocale } from '#/core/i18n/locale';
import type { GroupPointChallenge } from '../types';
import { getGPCAvatarProps } from './avatars';
import { getGPCHashtag, getGPCUserName } from './names';
import {
  getEarnedPoints,
  getGPCUserWasSuccessful,
  getSharedInvitePoints,
  getSortedGPCUsersByCurrentUser,
} from './team';
import {
  getFormattedEndDate,
  getGPCDaysLeft,
  getGPCEndsInText,
  getGPCHasEnded,
  getGPCNumDays,
  getGPCRemainingTimeText,
} from './time';

jest.mock('#/core/config/settings', () => ({ settings: { appName: 'Lumora' } }));

const NOW = Date.parse('2026-03-20T12:00:00Z');
const MINUTE = 60_000;
const DAY = 1440;

const stampIn = (minutes: number) =>
  `${new Date(NOW + minutes * MINUTE).toISOString()}[Australia/Sydney]`;

const member = (consumerUuid: string, purchaseCount = 1, name = 'Jane D') => ({
  consumerUuid,
  name,
  purchaseCount,
  sharedInvitePoints: 0,
});

const CHALLENGE: GroupPointChallenge = {
  uuid: 'challenge',
  title: 'Shop together',
  startTime: stampIn(-DAY),
  endTime: stampIn(DAY),
  purchaseGoal: 2,
  expectedNuvraReward: 200,
  eligibleForAward: true,
  isOptedIn: true,
  sharedInvite: true,
  shareInvitePointIncentive: 20,
  teamCurrentStatus: {
    challengeUuid: 'challenge',
    teamUuid: 'team',
    purchaseCount: 2,
    isCompleted: true,
    users: [member('busy', 2), member('idle', 0)],
  },
};

beforeAll(() => setLocale('en-AU'));
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

test.each([
  [-1, 'Times up', '0 days', true],
  [0, 'Times up', '0 days', true],
  [0.5, 'Times up', '0 days', false],
  [1, 'an hour left', 'an hour', false],
  [10, 'an hour left', 'an hour', false],
  [89, 'an hour left', 'an hour', false],
  [100, '2 hours left', '2 hours', false],
  [30 * 60, 'a day left', 'a day', false],
  [3 * DAY + 300, '3 days left', '3 days', false],
])('%s minutes before the end', (minutes, remaining, endsIn, hasEnded) => {
  const endTime = stampIn(minutes);
  expect(getGPCRemainingTimeText(endTime)).toBe(remaining);
  expect(getGPCEndsInText(endTime, true)).toBe(`Ends in <b>${endsIn}</b>`);
  expect(getGPCHasEnded(endTime)).toBe(hasEnded);
});

test("days are counted and written in the challenge's own zone", () => {
  expect(getFormattedEndDate('2026-04-05T23:59:00+10:00[Australia/Sydney]')).toBe(
    'Sunday 05 April 2026',
  );
  // Summer time begins between the two: one day has 23 hours.
  const startTime = '2026-10-03T00:00:00+10:00[Australia/Sydney]';
  const endTime = '2026-10-05T00:00:00+11:00[Australia/Sydney]';
  expect(getGPCNumDays({ ...CHALLENGE, startTime, endTime })).toBe(2);
  expect(getGPCDaysLeft('soon[Australia/Sydney]')).toBe(0);
  expect(getGPCHasEnded('')).toBe(true);
});

test.each([
  ['who bought something', 'busy', {}, 200],
  ['who bought nothing', 'idle', {}, 0],
  ['a stranger', 'nobody', {}, 0],
  ['who paid late', 'busy', { eligibleForAward: false }, 0],
  ['who is in no team', 'busy', { teamCurrentStatus: null }, 0],
])('what %s earns', (_who, id, changes, points) => {
  const challenge = { ...CHALLENGE, ...changes };
  expect(getEarnedPoints(id, challenge)).toBe(points);
  expect(getGPCUserWasSuccessful(id, challenge)).toBe(points > 0);
});

test('an invitation earns its points once it was shared', () => {
  expect(getSharedInvitePoints(CHALLENGE)).toBe(20);
  expect(getSharedInvitePoints({ ...CHALLENGE, sharedInvite: false })).toBe(0);
});

test('the consumer stands first in the team', () => {
  const users = ['a', 'b', 'c'].map(id => member(id));
  const ids = getSortedGPCUsersByCurrentUser(users, 'c').map(({ consumerUuid }) => consumerUuid);
  expect(ids).toEqual(['c', 'a', 'b']);
});

test.each([
  [5, { truncated: true }, ['JD', 'JD', 'JD', '+2']],
  [4, { truncated: true }, ['JD', 'JD', 'JD', '+1']],
  [5, {}, ['JD', 'JD', 'JD', 'JD']],
  [2, { countryCode: 'AU' }, ['J', 'J']],
])('avatars of a team of %s with %j', (count, options, labels) => {
  const users = Array.from({ length: count }, (_, index) => member(String(index)));
  const avatars = getGPCAvatarProps({ users, size: 40, ...options });
  expect(avatars.map(({ label }) => label)).toEqual(labels);
});

test('names that the team and the world see', () => {
  expect(getGPCUserName('Jane', 'Doe', 'US')).toBe('Jane D');
  expect(getGPCUserName('Jane', 'Doe', 'AU')).toBe('Jane');
  expect(getGPCHashtag('Lumora')).toBe('#lumorachallenge');
});
