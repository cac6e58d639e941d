import { settings } from '#/core/config/settings';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import type { CountryCode } from '#/core/constants/regions';
import { ownEntry } from '#/core/helpers/ownEntry';
import { t } from '#/core/i18n/I18n';
import { LEGAL_BLURB_BY_COUNTRY_CODE_AND_LOCALE, type Styler } from './legalBlurbs';

/** The paragraph by which a consumer accepts the terms. */
export const getLegalBlurb = <Paragraph>(
  styler: Styler<Paragraph>,
  countryCode: CountryCode,
  locale: string | undefined,
  crpEnabled: boolean,
  creditCheckAgreementEnabled = false,
): Paragraph | null => {
  const templates = ownEntry(LEGAL_BLURB_BY_COUNTRY_CODE_AND_LOCALE, countryCode) ?? {};
  const template =
    ownEntry(templates, locale) ?? templates[DEFAULT_LANGUAGE_BY_COUNTRY_CODE[countryCode]];
  if (!template) return null;
  return template(styler, {
    brand: settings.appName,
    terms: { name: t('sharedComponents.termsOfService'), route: 'termsWebView' },
    privacy: { name: t('sharedComponents.privacyPolicy'), route: 'privacyWebView' },
    ...(crpEnabled && {
      comma: ', ',
      crp: { name: t('sharedComponents.crp'), route: 'crpWebView' },
    }),
    hasCreditCheck: creditCheckAgreementEnabled,
  });
};
