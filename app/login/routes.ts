/*
 * Maps the names of the login screens to functions that provide their components. The screen for
 * the app's start is imported with this module, so it is there without a further load; the others
 * sit behind dynamic imports, which keeps their code out of the start. Each import picks one named
 * export from its module, so renaming a component means changing its entry here too.
 */
import { lazyScreen, lazyScreenWithParams } from '../navigation/lazyScreen';
import { AppLoadContainer } from './screens/AppLoadContainer';

/**
 * Two wrappers are in use: lazyScreenWithParams for the screens declared with route params,
 * lazyScreen for those without, so a screen that gains params has to change wrapper.
 * pinCodeRegistration and pinCodeEnable load the same container under two names, and a change to
 * that container affects both routes.
 */
export const loginScreens = {
  // The start shows it, whatever comes next.
  appLoad: () => AppLoadContainer,
  login: lazyScreen(() => import('./screens/LoginMain').then(file => file.LoginMain)),
  loginDecline: lazyScreenWithParams(() =>
    import('./screens/LoginDeclineContainer').then(file => file.LoginDeclineContainer),
  ),
  passwordResetRequired: lazyScreenWithParams(() =>
    import('./screens/PasswordResetRequiredContainer').then(
      file => file.PasswordResetRequiredContainer,
    ),
  ),
  twoFactorAuthPrompt: lazyScreenWithParams(() =>
    import('./screens/TwoFactorAuthPromptContainer').then(
      file => file.TwoFactorAuthPromptContainer,
    ),
  ),
  twoFactorAuthCheck: lazyScreenWithParams(() =>
    import('./screens/TwoFactorAuthCheckContainer').then(file => file.TwoFactorAuthCheckContainer),
  ),
  pinCodeLogin: lazyScreenWithParams(() =>
    import('./screens/PinCodeLoginContainer').then(file => file.PinCodeLoginContainer),
  ),
  pinCodeRegistration: lazyScreenWithParams(() =>
    import('./screens/PinCodeRegistrationContainer').then(
      file => file.PinCodeRegistrationContainer,
    ),
  ),
  pinCodeEnable: lazyScreenWithParams(() =>
    import('./screens/PinCodeRegistrationContainer').then(
      file => file.PinCodeRegistrationContainer,
    ),
  ),
  quickLoginOptionsPrompt: lazyScreenWithParams(() =>
    import('./screens/QuickLoginOptionsContainer').then(file => file.QuickLoginOptionsContainer),
  ),
  biometricsBottomSheet: lazyScreenWithParams(() =>
    import('./screens/BiometricsBottomSheet').then(file => file.BiometricsBottomSheet),
  ),
  pinCodePrompt: lazyScreen(() =>
    import('./screens/PinCodePromptContainer').then(file => file.PinCodePromptContainer),
  ),
  biometricsRegistrationPrompt: lazyScreen(() =>
    import('./screens/BiometricsSetupPromptScreen').then(file => file.BiometricsSetupPromptScreen),
  ),
  biometricsCompatLoginScreen: lazyScreen(() =>
    import('./screens/BiometricsCompatLoginScreen').then(file => file.BiometricsCompatLoginScreen),
  ),
};
