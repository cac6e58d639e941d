import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import type { CountryCode } from '#/core/constants/regions';
import { isIOS } from '#/core/helpers/platform';

interface Listing {
  ios: string;
  android: string;
}

const OCEANIA: Listing = { ios: 'lumora/id1000000001', android: 'example.lumora.mobile' };
const NORTH_AMERICA: Listing = { ios: 'lumora/id1000000002', android: 'example.lumora.mobile.us' };
const EUROPE: Listing = { ios: 'varnel/id1000000003', android: 'example.lumora.mobile.eu' };

const LISTINGS: Record<CountryCode, Listing> = {
  AU: OCEANIA,
  NZ: OCEANIA,
  US: NORTH_AMERICA,
  CA: NORTH_AMERICA,
  GB: EUROPE,
  FR: EUROPE,
  IT: EUROPE,
  ES: EUROPE,
};

/** The app's page in the store of the platform, as the country sees it. */
export const getStoreLink = (country: CountryCode): string => {
  const { ios, android } = LISTINGS[country];
  if (isIOS) return `https://ios.apps.lumora.example/${country.toLowerCase()}/app/${ios}`;
  const [language] = DEFAULT_LANGUAGE_BY_COUNTRY_CODE[country].split('-');
  return `https://android.apps.lumora.example/details?id=${android}&hl=${language}&gl=${country}`;
};
