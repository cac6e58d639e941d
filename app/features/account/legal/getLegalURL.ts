import { settings } from '#/core/config/settings';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import type { CountryCode } from '#/core/constants/regions';

type Site = keyof typeof settings.siteHosts;

/** A web site and the path of the page there. */
export type PageAddress = readonly [site: Site, path: string];

/** By country, then by locale. A country's own language is always there, and stands for those with the same page. */
export type LegalTable = Partial<Record<CountryCode, Partial<Record<string, PageAddress | ''>>>>;

/** Where the country has no page in this language, the one in its own. */
export const getLegalURL = (
  countryCode: CountryCode,
  locale: string | undefined,
  table: LegalTable,
): string | null => {
  const pages = table[countryCode];
  const page =
    (locale && pages?.[locale]) || pages?.[DEFAULT_LANGUAGE_BY_COUNTRY_CODE[countryCode]];
  return page ? settings.siteHosts[page[0]] + page[1] : (page ?? null);
};
