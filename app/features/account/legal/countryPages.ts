import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import type { LegalTable, PageAddress } from './getLegalURL';

/** A document of a web site, without the site's own menus. */
export const documentAt = (site: PageAddress[0], locale: string, slug: string): PageAddress => [
  site,
  `/${locale}/${slug}?hide_navigation=true`,
];

const page = (site: PageAddress[0], locale: string, slug: string) => ({
  [locale]: documentAt(site, locale, slug),
});

/** The countries whose pages all follow one pattern. */
export const commonPages = (slug: string): LegalTable => ({
  AU: page('lumora', 'en-AU', slug),
  NZ: page('lumora', 'en-NZ', slug),
  US: page('lumora', 'en-US', slug),
  CA: { ...page('lumora', 'en-CA', slug), ...page('lumora', 'fr-CA', slug) },
  GB: page('varnelUK', 'en-GB', slug),
});

/** One page for these countries, in whatever language. */
export const onePageFor = (
  countries: readonly (keyof LegalTable)[],
  address: PageAddress,
): LegalTable =>
  Object.fromEntries(
    countries.map(country => [country, { [DEFAULT_LANGUAGE_BY_COUNTRY_CODE[country]]: address }]),
  );

export const CONTINENT = ['FR', 'IT', 'ES'] as const;

export const EVERYWHERE = ['AU', 'NZ', 'US', 'CA', 'GB', ...CONTINENT] as const;

/** France, Italy and Spain have no such page of their own, and read a British one. */
export const commonOrBritishPages = (slug: string, britishSlug = slug): LegalTable => ({
  ...commonPages(slug),
  ...onePageFor(CONTINENT, documentAt('varnelUK', 'en-GB', britishSlug)),
});
