import { setFlags } from '#/core/featureFlags/actions';
import { stateAfter } from '#/test/storeResources';
import { getIsPrivacyScreenEnabled } from './preferenceSelectors';

const on = { enabled: true };

test.each([
  ['GB', {}, true],
  ['FR', {}, false],
  ['FR', { 'frites-countries-enabled-uk-variant': on }, true],
  ['US', {}, false],
] as const)(
  'a consumer of %s with %j sees the privacy screen: %s',
  (countryCode, flags, isShown) => {
    const state = stateAfter(setFlags({ 'privacy-cookies-screen': on, ...flags }));
    const consumer = { ...state.consumer, countryCode };
    expect(getIsPrivacyScreenEnabled({ ...state, consumer })).toBe(isShown);
  },
);
