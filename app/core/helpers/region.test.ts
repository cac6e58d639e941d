import { settings, setSettings } from '#/core/config/settings';
import { COUNTRY_CODES_BY_REGION, type Region } from '#/core/constants/regions';
import { blockCrossover, getRegionFromCountryCode } from './region';

test('maps a country to its region, and an unknown one to Oceania', () => {
  expect(['CA', 'ES', 'DE', 'gb', undefined].map(code => getRegionFromCountryCode(code))).toEqual([
    'NORTH_AMERICA',
    'EUROPE',
    'OCEANIA',
    'OCEANIA',
    'OCEANIA',
  ]);
  expect(getRegionFromCountryCode('FR', { EUROPE: ['GB'] })).toBe('OCEANIA');
});

test.each<[Region, string | null, string, boolean]>([
  ['EUROPE', 'EUROPE', 'GB', false],
  ['EUROPE', 'EUROPE', 'AU', true],
  ['EUROPE', 'NORTH_AMERICA', 'GB', true],
  ['EUROPE', null, 'AU', false],
  ['OCEANIA', 'EUROPE', 'GB', true],
  ['OCEANIA', 'NORTH_AMERICA', 'US', false],
  ['NORTH_AMERICA', null, 'GB', false],
])(
  'in a build for %s an account of %s with %s is blocked: %s',
  (build, account, country, blocked) => {
    setSettings({ ...settings, defaultRegion: build });
    expect(blockCrossover(account, country, COUNTRY_CODES_BY_REGION)).toBe(blocked);
  },
);
