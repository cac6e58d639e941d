import { lazyScreen, lazyScreenWithParams } from '../navigation/lazyScreen';

export const legalScreens = {
  termsWebView: lazyScreenWithParams(() =>
    import('./screens/TermsContainer').then(file => file.TermsContainer),
  ),
  privacyWebView: lazyScreen(() =>
    import('./screens/PrivacyContainer').then(file => file.PrivacyContainer),
  ),
};
