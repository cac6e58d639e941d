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
