import AsyncStorage from '@react-native-async-storage/async-storage';

import { clearFlagDebugOverrides, setFlagDebugOverrideEnabled, setFlags } from './actions';
import { featureFlagsReducer, initialState } from './reducer';

const fetch = (flags: Record<string, unknown>, state = initialState) =>
  featureFlagsReducer(state, setFlags(flags));

test.each([
  ['a switch', 'lumora-card', { enabled: true }, { enabled: true, logAmplitudeEvent: false }],
  ['a bare value', 'lumora-card', true, { enabled: false, logAmplitudeEvent: false }],
  ['null', 'lumora-card', null, { enabled: false, logAmplitudeEvent: false }],
  [
    'a text where a number is held',
    'kevel_shop_ad_slot1',
    { enabled: true, ad_count: '7' },
    { enabled: true, logAmplitudeEvent: false, ad_types: [], ad_count: 5, ad_zone_ids: [] },
  ],
  ['a flag without a default', 'new-flag', { a: null, b: [1] }, { a: null, b: [1] }],
])('merges %s', (_name, flag, fetched, expected) => {
  expect(fetch({ [flag]: fetched }).flags[flag]).toEqual(expected);
});

test('a shorter list leaves the tail of the one that is held', () => {
  const anonymous = fetch({ 'in-app-browser': { merchantsDenyList: ['1', '2', '3'] } });
  const user = fetch({ 'in-app-browser': { merchantsDenyList: ['9'] } }, anonymous);
  expect(user.flags['in-app-browser']?.merchantsDenyList).toEqual(['9', '2', '3']);
});

test('a record can take the place of null', () => {
  const state = fetch(
    { 'new-flag': { settings: { a: 1 } } },
    fetch({ 'new-flag': { settings: null } }),
  );
  expect(state.flags['new-flag']).toEqual({ settings: { a: 1 } });
});

test('shares nothing with the fetched data and leaves the defaults alone', () => {
  const data = { 'new-flag': { list: ['a'] } };
  const { flags } = fetch(data);
  data['new-flag'].list.push('b');
  expect(flags['new-flag']).toEqual({ list: ['a'] });
  expect(initialState.flags['new-flag']).toBeUndefined();
});

test('data that is no record changes nothing', () => {
  expect(featureFlagsReducer(initialState, setFlags(undefined as never)).flags).toBe(
    initialState.flags,
  );
});

test('holds overrides beside the flags', () => {
  const twice = [true, false].reduce(
    (state, value) => featureFlagsReducer(state, setFlagDebugOverrideEnabled('lumora-card', value)),
    initialState,
  );
  expect(twice).toEqual({ ...initialState, overrides: { 'lumora-card': false } });
  expect(featureFlagsReducer(twice, clearFlagDebugOverrides())).toEqual(initialState);
});

test('keeps the rolling-token settings for the next launch', async () => {
  const fetchSettings = async (settings: Record<string, unknown>) => {
    fetch({ 'dynamic-session-token-validity': settings });
    await Promise.resolve();
    const names = ['enabled', 'validityInSeconds', 'allUsers'];
    return Promise.all(
      names.map(name => AsyncStorage.getItem(`dynamic-session-token-validity.${name}`)),
    );
  };
  const settings = { enabled: true, validityInSeconds: 600, allUsers: false };
  expect(await fetchSettings(settings)).toEqual(['true', '600', 'false']);
  expect(await fetchSettings({ enabled: false })).toEqual(['false', null, null]);
});
