import { settings } from '#/core/config/settings';
import type { CountryCode } from '#/core/constants/regions';
import { commonPages } from './countryPages';
import { getLegalURL, type LegalTable } from './getLegalURL';
import * as articles from './helpTables';
import * as documents from './legalTables';

const withAnchor = (address: string | null, anchor?: string) =>
  address && anchor ? `${address}#${anchor}` : address;

const getterOf = (table: LegalTable) => (countryCode: CountryCode, locale?: string) =>
  getLegalURL(countryCode, locale, table);

export const getTermsOfServiceURL = (countryCode: CountryCode, locale?: string, anchor?: string) =>
  withAnchor(
    getLegalURL(countryCode, locale, documents.TERMS_URL_BY_COUNTRY_CODE_AND_LOCALE),
    anchor,
  );

/** With `plus`, that of the membership card. */
export const getCardAgreementURL = (
  countryCode: CountryCode,
  locale?: string,
  plus = false,
  anchor?: string,
) => {
  const table = plus
    ? documents.CREST_CARD_AGREEMENT_URL_BY_COUNTRY_CODE_AND_LOCALE
    : documents.CARD_AGREEMENT_URL_BY_COUNTRY_CODE_AND_LOCALE;
  return withAnchor(getLegalURL(countryCode, locale, table), anchor);
};

export const getPrivacyPolicyURL = getterOf(documents.PRIVACY_URL_BY_COUNTRY_CODE_AND_LOCALE);
export const getDataAnalyticsUrl = getterOf(documents.COOKIES_URL_BY_COUNTRY_CODE_AND_LOCALE);
export const getLoyaltyTermsURL = getterOf(documents.LOYALTY_TERMS_URL_BY_COUNTRY_CODE_AND_LOCALE);
export const getInstallmentURL = getterOf(documents.INSTALLMENT_URL_BY_COUNTRY_CODE_AND_LOCALE);
export const getPaymentAuthorisationURL = getterOf(
  documents.PAYMENT_AUTHORISATION_URL_BY_COUNTRY_CODE_AND_LOCALE,
);
export const getAccountDisclosureUrl = getterOf(
  documents.CREST_CARD_ACCOUNT_DISCLOSURE_URL_BY_COUNTRY_CODE_AND_LOCALE,
);
export const getBankAgreementUrl = getterOf(
  documents.CREST_CARD_BANK_AGREEMENT_URL_BY_COUNTRY_CODE_AND_LOCALE,
);
export const getCardSolicitationDisclosureUrl = getterOf(
  documents.CREST_CARD_SOLICITATION_DISCLOSURE_URL_BY_COUNTRY_CODE_AND_LOCALE,
);
export const getCreditReportingPolicyURL = getterOf(documents.CRP_URL_BY_COUNTRY_CODE_AND_LOCALE);
export const getCashbackTermsUrl = getterOf(documents.CASHBACK_TERMS_BY_COUNTRY_CODE_AND_LOCALE);

export const getHardshipHelpURL = getterOf(articles.HARDSHIP_HELP_URL_BY_COUNTRY_CODE_AND_LOCALE);
export const getReduceLimitArticleURL = getterOf(
  articles.REDUCE_LIMIT_ARTICLE_URL_BY_COUNTRY_CODE_AND_LOCALE,
);
export const getChangeNameArticleURL = getterOf(
  articles.CHANGE_NAME_ARTICLE_URL_BY_COUNTRY_CODE_AND_LOCALE,
);
export const getOptOutURL = getterOf(articles.OPTOUT_URL_BY_COUNTRY_CODE_AND_LOCALE);

// Functions, because the hosts are known only once the shell has handed over the settings.

export const getFirstElectronicBankTermsUrl = () =>
  `${settings.siteHosts.issuingBank}/?page_id=921`;

const inEnglishFor = (countries: CountryCode[], table: LegalTable) => (countryCode: CountryCode) =>
  countries.includes(countryCode) ? getLegalURL(countryCode, undefined, table) : null;

export const termsUrlByCountryCode = inEnglishFor(
  ['US', 'AU', 'NZ', 'GB'],
  documents.TERMS_URL_BY_COUNTRY_CODE_AND_LOCALE,
);
export const privacyPolicyUrlByCountryCode = inEnglishFor(
  ['US', 'AU', 'NZ', 'GB'],
  documents.PRIVACY_URL_BY_COUNTRY_CODE_AND_LOCALE,
);
export const licenseUrlByCountryCode = inEnglishFor(['US'], commonPages('licenses'));
