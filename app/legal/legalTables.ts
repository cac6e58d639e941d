/*
 * Holds the addresses of the terms and privacy pages by country, then by locale, as pairs of site
 * and path. Five countries share a pattern and differ only in the slug; France, Italy and Spain
 * have paths of their own, so they are written out.
 */
import type { LegalTable, PageAddress } from './getLegalURL';

/**
 * Gives an object with one entry, so that spreading can join several, as for CA. With 'en-AU' and
 * 'terms-of-service' the path is /en-AU/terms-of-service?hide_navigation=true.
 */
const page = (site: PageAddress[0], locale: string, slug: string) => ({
  [locale]: [site, `/${locale}/${slug}?hide_navigation=true`] as const,
});

const european = (path: string): PageAddress => ['varnelEurope', path];

/** The countries whose pages all follow one pattern. */
const getCommonPages = (slug: string): LegalTable => ({
  AU: page('lumora', 'en-AU', slug),
  NZ: page('lumora', 'en-NZ', slug),
  US: page('lumora', 'en-US', slug),
  CA: { ...page('lumora', 'en-CA', slug), ...page('lumora', 'fr-CA', slug) },
  GB: page('varnelUK', 'en-GB', slug),
});

export const TERMS_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  ...getCommonPages('terms-of-service'),
  FR: { 'fr-FR': european('/fr/terms/'), 'en-FR': european('/fr-FR/terms-france') },
  IT: { 'it-IT': european('/it/terms/'), 'en-IT': european('/it-IT/terms-italy') },
  ES: { 'es-ES': european('/es/terms/'), 'en-ES': european('/es-ES/terms-spain') },
};

export const PRIVACY_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  ...getCommonPages('privacy-policy'),
  FR: {
    'fr-FR': european('/fr-FR/privacy'),
    'en-FR': european('/fr-FR/privacy-policy-for-france'),
  },
  IT: {
    'it-IT': european('/it/informativa-privacy'),
    'en-IT': european('/it-IT/privacy-policy-for-italy'),
  },
  ES: { 'es-ES': european('/es/privacy'), 'en-ES': european('/es-ES/privacy-policy-for-spain') },
};
