/*
 * Picks the terms or privacy table and leaves the lookup by country and language to getLegalURL.
 */
import type { CountryCode } from '../constants/regions';
import { getLegalURL } from './getLegalURL';
import {
  PRIVACY_URL_BY_COUNTRY_CODE_AND_LOCALE,
  TERMS_URL_BY_COUNTRY_CODE_AND_LOCALE,
} from './legalTables';

/**
 * A null address passes through, so a missing page never becomes "null#e-sign".
 */
const withAnchor = (address: string | null, anchor?: string) =>
  address && anchor ? `${address}#${anchor}` : address;

export const getTermsOfServiceURL = (countryCode: CountryCode, locale?: string, anchor?: string) =>
  withAnchor(getLegalURL(countryCode, locale, TERMS_URL_BY_COUNTRY_CODE_AND_LOCALE), anchor);

export const getPrivacyPolicyURL = (countryCode: CountryCode, locale?: string) =>
  getLegalURL(countryCode, locale, PRIVACY_URL_BY_COUNTRY_CODE_AND_LOCALE);
