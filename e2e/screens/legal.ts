import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  { route: 'termsWebView', consumer: 'nobody', see: 'Terms of Service' },
  { route: 'privacyWebView', consumer: 'nobody', see: 'Privacy Policy' },
  {
    route: 'installmentAgreementWebView',
    consumer: 'jordan',
    // A PDF, which Android's own browser shows.
    phone: { system: 'ios' },
    see: 'Payment Authorization Terms',
  },
  { route: 'loyaltyTermsWebView', consumer: 'jordan', see: 'Terms and Conditions' },
  { route: 'reduceLimitArticleWebView', consumer: 'jordan', see: /help cent/i },
  {
    route: 'cardAgreementWebView',
    consumer: 'jordan',
    params: { plus: true },
    see: 'Card Agreement',
  },
  { route: 'accountDisclosureWebView', consumer: 'jordan', see: /Card Account Disclosure/i },
  { route: 'bankAgreementWebView', consumer: 'jordan', see: /Card Account Agreement/i },
  { route: 'cashbackTermsWebView', consumer: 'jordan', see: /in-store offers/i },
  { route: 'optOutWebView', consumer: 'olivia', see: /close/i },
  { route: 'privacyPolicy', consumer: 'jordan', see: ['Important things', 'Licenses'] },
  { route: 'legal', consumer: 'emma', see: 'Legal Terms and Conditions' },
  { route: 'cookiesPolicy', consumer: 'emma', see: 'Privacy' },
];
