import {
  animation,
  fadeModal,
  type GetOptions,
  legalPage,
  profileCard,
  type RouteOptions,
  transparentCard,
} from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';
import type * as documents from './screens/documents';

const overScreen = { presentation: 'transparentModal', cardStyle: transparentCard } as const;

const loyaltyTerms: GetOptions = ({ route }) => {
  const { enableAnimation } = (route.params ?? {}) as { enableAnimation?: boolean };
  return { ...legalPage, animation: enableAnimation === false ? 'none' : animation };
};

const documentRoute = <Name extends keyof typeof documents>(
  name: Name,
  options: RouteOptions = legalPage,
) =>
  mainRoute(options, () =>
    import('./screens/documents').then((file): (typeof documents)[Name] => file[name]),
  );

const loadTermsModal = () => import('./screens/TermsModal').then(file => file.TermsModal);

export const legalRoutes = {
  legal: mainRoute(profileCard, () =>
    import('./screens/LegalScreen').then(file => file.LegalScreen),
  ),
  privacyPolicy: mainRoute(profileCard, () =>
    import('./screens/PrivacyPolicyContainer').then(file => file.PrivacyPolicyContainer),
  ),
  cookiesPolicy: documentRoute('CookiesPolicyScreen'),
  termsWebView: documentRoute('TermsContainer'),
  loyaltyTermsWebView: documentRoute('LoyaltyTermsContainer', loyaltyTerms),
  privacyWebView: documentRoute('PrivacyContainer'),
  crpWebView: documentRoute('CRPContainer'),
  optOutWebView: documentRoute('OptOutContainer'),
  installmentAgreementWebView: documentRoute('InstallmentContainer'),
  reduceLimitArticleWebView: documentRoute('ReduceLimitArticleContainer'),
  changeNameArticleWebView: documentRoute('ChangeNameArticleContainer'),
  cardAgreementWebView: documentRoute('CardAgreementContainer'),
  accountDisclosureWebView: documentRoute('AccountDisclosureContainer'),
  bankAgreementWebView: documentRoute('BankAgreementContainer'),
  cardSolicitationDisclosureWebView: documentRoute('CardSolicitationDisclosureContainer'),
  cashbackTermsWebView: documentRoute('CashbackTermsContainer'),
  termsModal: closedToLinks(mainRoute({ ...legalPage, ...overScreen }, loadTermsModal)),
  idCheckTermsModal: closedToLinks(mainRoute({ ...fadeModal, ...overScreen }, loadTermsModal)),
};
