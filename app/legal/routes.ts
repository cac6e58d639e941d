/*
 * Maps the routes of the legal pages to presets and screens. Most share the legalPage preset;
 * those with a screen load it through import() when their loader is called. The two terms modals
 * lie over the screen below and are closed to links.
 */
import { fadeModal, legalPage, profileCard, transparentCard } from '../navigation/presets';
import { closedToLinks, mainRoute, unbuilt } from '../navigation/route';

/**
 * Spread after the preset, so its presentation and card style win. In the other order the preset's
 * own values would replace them.
 */
const overScreen = { presentation: 'transparentModal', cardStyle: transparentCard } as const;

/**
 * Shared by termsModal and idCheckTermsModal, which show the same screen and differ only in their
 * base preset. A change to TermsModal therefore touches both.
 */
const loadTermsModal = () => import('./screens/TermsModal').then(file => file.TermsModal);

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
  crpWebView: mainRoute(legalPage, () =>
    import('./screens/CRPContainer').then(file => file.CRPContainer),
  ),
  optOutWebView: unbuilt(legalPage),
  installmentAgreementWebView: mainRoute(legalPage, () =>
    import('./screens/InstallmentContainer').then(file => file.InstallmentContainer),
  ),
  reduceLimitArticleWebView: unbuilt(legalPage),
  changeNameArticleWebView: mainRoute(legalPage, () =>
    import('./screens/ChangeNameArticleContainer').then(file => file.ChangeNameArticleContainer),
  ),
  cardAgreementWebView: unbuilt(legalPage),
  accountDisclosureWebView: unbuilt(legalPage),
  bankAgreementWebView: unbuilt(legalPage),
  termsModal: closedToLinks(mainRoute({ ...legalPage, ...overScreen }, loadTermsModal)),
  cardSolicitationDisclosureWebView: mainRoute(legalPage, () =>
    import('./screens/CardSolicitationDisclosureContainer').then(
      file => file.CardSolicitationDisclosureContainer,
    ),
  ),
  cashbackTermsWebView: unbuilt(legalPage),
  idCheckTermsModal: closedToLinks(mainRoute({ ...fadeModal, ...overScreen }, loadTermsModal)),
};
