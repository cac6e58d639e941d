import { getRegionFromCountryCode } from './region';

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
