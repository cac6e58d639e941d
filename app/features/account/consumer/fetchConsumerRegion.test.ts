import { setSettings, settings } from '#/core/config/settings';
import type { Region } from '#/core/constants/regions';
import { getRegion as getContextRegion, setRegion } from '#/core/requests/context';
import { fakeBackEnd, NOT_FOUND, reply } from '#/test/fakeBackEnd';
import { startSagas } from '#/test/sagaStore';
import { fetchConsumerRegion } from './fetchConsumerRegion';

const found = (region: Region, countryCode: string) => ({ exists: true, region, countryCode });

const lookUp = async (defaultRegion: Region, email: string) => {
  setSettings({ ...settings, defaultRegion });
  setRegion(null);
  let region: Region | null | undefined;
  const store = startSagas(function* lookUpOnce() {
    region = yield* fetchConsumerRegion(email, '', '');
  });
  await store.finished();
  return { region, store };
};

test('makes the region of the account the region of the app', async () => {
  fakeBackEnd(
    {
      'POST north-america/v1/emails/lookup': found('EUROPE', 'FR'),
    },
    NOT_FOUND,
  );
  const { region, store } = await lookUp('NORTH_AMERICA', 'jo@example.com');
  expect(region).toBe('EUROPE');
  expect(store.getState().consumer).toMatchObject({ region: 'EUROPE', countryCode: 'FR' });
  expect(getContextRegion()).toBe('EUROPE');
});

test.each<[Region, string, string]>([
  ['NORTH_AMERICA', 'north-america', 'oceania'],
  ['OCEANIA', 'oceania', 'north-america'],
  ['EUROPE', 'europe', 'oceania'],
])('asks one more region after a 404 in %s', async (defaultRegion, first, second) => {
  const { calls: sent } = fakeBackEnd({}, NOT_FOUND);
  const { region, store } = await lookUp(defaultRegion, 'jo@example.com');
  expect(region).toBeNull();
  expect(sent.map(({ request }) => request)).toEqual([
    `POST ${first}/v1/emails/lookup`,
    `POST ${second}/v1/emails/lookup`,
  ]);
  expect(store.getState().consumer.region).toBeNull();
});

test.each([
  ['an account that exists nowhere', 'jo@example.com', { exists: false }, 'OCEANIA', 1],
  ['a failing back-end', 'jo@example.com', reply(500), null, 1],
  ['no e-mail', '', {}, null, 0],
] as const)('keeps the region for %s', async (_, email, answer, expected, requests) => {
  const { calls: sent } = fakeBackEnd({ 'POST oceania/v1/emails/lookup': answer }, NOT_FOUND);
  const { region, store } = await lookUp('OCEANIA', email);
  expect(region).toBe(expected);
  expect(sent).toHaveLength(requests);
  expect(store.getState().consumer.region).toBeNull();
});
