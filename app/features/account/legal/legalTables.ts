import {
  commonOrBritishPages,
  commonPages,
  documentAt,
  EVERYWHERE,
  onePageFor,
} from './countryPages';
import type { LegalTable, PageAddress } from './getLegalURL';

const european = (path: string): PageAddress => ['varnelEurope', path];

export const TERMS_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  ...commonPages('terms-of-service'),
  FR: { 'fr-FR': european('/fr/terms/'), 'en-FR': european('/fr-FR/terms-france') },
  IT: { 'it-IT': european('/it/terms/'), 'en-IT': european('/it-IT/terms-italy') },
  ES: { 'es-ES': european('/es/terms/'), 'en-ES': european('/es-ES/terms-spain') },
};

export const PRIVACY_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  ...commonPages('privacy-policy'),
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

export const COOKIES_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  GB: { 'en-GB': european('/en-GB/cookies') },
  FR: { 'fr-FR': european('/fr-FR/cookies') },
  IT: { 'it-IT': european('/it-IT/cookie-policy') },
  ES: { 'es-ES': european('/es-ES/cookies') },
};

export const LOYALTY_TERMS_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable =
  commonOrBritishPages('loyalty-terms');

export const INSTALLMENT_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  ...commonOrBritishPages('installment-agreement'),
  US: { 'en-US': ['lumoraFiles', '/consumer/Lumora_Payment_Authorization.pdf'] },
};

export const PAYMENT_AUTHORISATION_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = onePageFor(
  EVERYWHERE,
  ['lumora', '/en-US/payment-authorization'],
);

export const CARD_AGREEMENT_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable =
  commonOrBritishPages('card-agreement');

export const CREST_CARD_AGREEMENT_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable =
  commonOrBritishPages('crest-card-agreement');

export const CREST_CARD_ACCOUNT_DISCLOSURE_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  ...commonOrBritishPages('lumora-crest-card-account-disclosure', 'access-card-account-disclosure'),
  US: {
    'en-US': documentAt(
      'lumora',
      'en-US',
      'builder-preview/lumora-crest-card-account-opening-disclosure',
    ),
  },
};

export const CREST_CARD_BANK_AGREEMENT_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  US: { 'en-US': documentAt('lumora', 'en-US', 'sutton-bank-card-account-agreement') },
};

export const CREST_CARD_SOLICITATION_DISCLOSURE_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable =
  commonOrBritishPages('crest-card-solicitation-disclosure');

export const CRP_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  AU: { 'en-AU': documentAt('lumora', 'en-AU', 'credit-reporting-policy') },
};

export const CASHBACK_TERMS_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  AU: { 'en-AU': '' },
  US: { 'en-US': ['lumora', '/en-US/in-store-offer-terms'] },
};
