import { fadeModal, legalPage, profileCard } from '../navigation/presets';
import { mainRoute, unbuilt } from '../navigation/route';

export const legalRoutes = {
  legal: unbuilt(profileCard),
  privacyPolicy: unbuilt(profileCard),
  termsWebView: mainRoute(legalPage, () =>
    import('./screens/TermsContainer').then(file => file.TermsContainer),
  ),
  privacyWebView: mainRoute(legalPage, () =>
    import('./screens/PrivacyContainer').then(file => file.PrivacyContainer),
  ),
  loyaltyTermsWebView: unbuilt(legalPage),
  crpWebView: unbuilt(legalPage),
  optOutWebView: unbuilt(legalPage),
  installmentAgreementWebView: mainRoute(legalPage, () =>
    import('./screens/InstallmentContainer').then(file => file.InstallmentContainer),
  ),
  reduceLimitArticleWebView: unbuilt(legalPage),
  changeNameArticleWebView: unbuilt(legalPage),
  cardAgreementWebView: unbuilt(legalPage),
  accountDisclosureWebView: unbuilt(legalPage),
  bankAgreementWebView: unbuilt(legalPage),
  termsModal: unbuilt(legalPage),
  cardSolicitationDisclosureWebView: unbuilt(legalPage),
  cashbackTermsWebView: unbuilt(legalPage),
  idCheckTermsModal: unbuilt(fadeModal),
};
