import { getLocalisedImage } from './getLocalisedImage';

const selection = {
  card: [
    { image: 'member', locale: ['en-US'], membership: true },
    { image: 'watch', locale: ['en-US'], tag: ['SamsungPay'] },
    { image: 'canada', locale: ['en-CA'], platform: ['ios'] },
    { image: 'other brand', brand: ['Varnel'] },
    { image: 'anywhere', countryCode: ['NZ'] },
  ],
};

test.each([
  ['the locale', { countryCode: 'US', locale: 'en-US', membership: true }, 'member'],
  ['no wallet named', { countryCode: 'US', locale: 'en-US' }, 'watch'],
  ['another wallet', { countryCode: 'US', locale: 'en-US', tag: 'ApplePay' }, undefined],
  ["the country's own language", { countryCode: 'CA', locale: 'fr-CA' }, 'canada'],
  ['a list that is left out', { countryCode: 'NZ', locale: 'en-NZ' }, 'anywhere'],
  ['no list', { identifier: 'ring', countryCode: 'NZ', locale: 'en-NZ' }, undefined],
] as const)('%s', (_, query, image) => {
  const found = getLocalisedImage({ identifier: 'card', platform: 'ios', selection, ...query });
  expect(found?.image).toBe(image);
});
