import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  { route: 'termsWebView', consumer: 'nobody', see: 'Terms of Service' },
  { route: 'privacyWebView', consumer: 'nobody', see: 'Privacy Policy' },
  { route: 'installmentAgreementWebView', consumer: 'jordan', see: 'Payment Authorization Terms' },
];
