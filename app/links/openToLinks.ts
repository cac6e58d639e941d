import { environment } from '../config/environment';

const DEVELOPER_ROUTES = ['secretMenu', 'customGPSLocation', 'debugFeatureFlags', 'codepush'];

const CLOSED_ROUTES = [
  'Main',
  'Guest',
  'appLoad',
  'launch',
  'onboarding',
  // Login and sign-up: their steps lead on from one another
  'launchRoot',
  'login',
  'loginDecline',
  'pinCodeLogin',
  'pinCodeRegistration',
  'pinCodePrompt',
  'biometricsCompatLoginScreen',
  'biometricsBottomSheet',
  'biometricsRegistrationPrompt',
  'quickLoginOptionsPrompt',
  'twoFactorAuthPrompt',
  'twoFactorAuthCheck',
  'emailRecoveryPrompt',
  'passwordResetRequired',
  'requestPasswordReset',
  'resetPasswordEmailEntry',
  'resetPasswordCheck',
  'resetPassword',
  'register',
  'registerName',
  'registerAddressSearch',
  'registerAddressManual',
  'registerAddCard',
  'registerAddCardV2',
  'registerForPushNotifications',
  'registerForPushNotificationsV2',
  'registrationContainer',
  'preApprovedSpendPrompt',
  'creditLoading',
  'privacyPrompt',
  'verify',
  // These show or load whatever they are given
  'messagingBottomSheet',
  'inAppBrowser',
  'inAppBrowserBottomSheet',
  'ghostCardBrowser',
  'portalRedirectWebView',
  'addCard3DSWebView',
];

/** Anyone can write a link, so that it opens no screen that could be turned against the consumer. */
export const isOpenToLinks = (routeName: string): boolean =>
  !CLOSED_ROUTES.includes(routeName) &&
  (environment.isDev || !DEVELOPER_ROUTES.includes(routeName));
