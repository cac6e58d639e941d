import { NavigationService } from '#/core/navigation/NavigationService';
import { getFirstElectronicBankTermsUrl } from '#/features/account/legal/legalAddresses';
import { openLinkingURL } from '#/features/service/links/openUrl';

export const IDVConsentLink = {
  ESignConsent: 0,
  PrivacyPolicy: 1,
  FirstElectronicBankPrivacyPolicy: 2,
  TermsOfService: 3,
  SolicitationDisclosure: 4,
  CreditReportAuthorisation: 5,
} as const;

const { navigate } = NavigationService;

const OPENERS: Partial<Record<number, () => void>> = {
  [IDVConsentLink.ESignConsent]: () => navigate('termsWebView', { anchor: 'e-sign' }),
  [IDVConsentLink.PrivacyPolicy]: () => navigate('privacyWebView'),
  [IDVConsentLink.FirstElectronicBankPrivacyPolicy]: () =>
    openLinkingURL({ url: getFirstElectronicBankTermsUrl(), forceExternalBrowser: true }),
  [IDVConsentLink.TermsOfService]: () => navigate('termsWebView'),
  [IDVConsentLink.SolicitationDisclosure]: () => navigate('cardSolicitationDisclosureWebView'),
  [IDVConsentLink.CreditReportAuthorisation]: () =>
    navigate('termsWebView', { anchor: 'credit-check' }),
};

export const openConsentLink = (target: string) => OPENERS[Number.parseInt(target, 10)]?.();
