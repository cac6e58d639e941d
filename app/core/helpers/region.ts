import { settings } from '#/core/config/settings';
import { COUNTRY_CODES_BY_REGION, type Region } from '#/core/constants/regions';

type CountryCodesByRegion = Partial<Record<Region, readonly string[]>>;

export const getRegionFromCountryCode = (
  countryCode?: string | null,
  countryCodesByRegion: CountryCodesByRegion = COUNTRY_CODES_BY_REGION,
): Region => {
  const regions = Object.keys(countryCodesByRegion) as Region[];
  const isRegionOfCountry = (region: Region) =>
    countryCodesByRegion[region]?.some(code => code === countryCode);
  return regions.findLast(isRegionOfCountry) ?? 'OCEANIA';
};

/** Accounts of the European brand log in only in its own build, and those of the other brand never do there. */
export const blockCrossover = (
  accountRegion: string | null | undefined,
  countryCode: string | null | undefined,
  countryCodesByRegion: CountryCodesByRegion,
): boolean => {
  const isEuropeanBuild = settings.defaultRegion === 'EUROPE';
  if (accountRegion === 'EUROPE') {
    const isEuropeanCountry = countryCodesByRegion.EUROPE?.some(code => code === countryCode);
    return !isEuropeanBuild || !isEuropeanCountry;
  }
  return isEuropeanBuild && Boolean(accountRegion);
};
