import { onboardingNavigationOptions } from '#/core/navigation/headerConfig';
import { fadeModal, lockedModal, profileCard, sheet } from '#/core/navigation/presets';
import { closedToLinks, mainRoute, route } from '#/core/navigation/route';
import { AppLoadContainer } from './screens/AppLoadContainer';

export const loginRoutes = {
  appLoad: closedToLinks({ getComponent: () => AppLoadContainer, mainOptions: fadeModal }),
  pinCodeLogin: closedToLinks(
    mainRoute(lockedModal, () =>
      import('./screens/PinCodeLoginContainer').then(file => file.PinCodeLoginContainer),
    ),
  ),
  pinCodeEnable: mainRoute(
    props => ({ ...profileCard(props), ...onboardingNavigationOptions }),
    () =>
      import('./screens/PinCodeRegistrationContainer').then(
        file => file.PinCodeRegistrationContainer,
      ),
  ),
  biometricsBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./screens/BiometricsBottomSheet').then(file => file.BiometricsBottomSheet),
    ),
  ),
  biometricsCompatLoginScreen: closedToLinks(
    mainRoute(fadeModal, () =>
      import('./screens/BiometricsCompatLoginScreen').then(
        file => file.BiometricsCompatLoginScreen,
      ),
    ),
  ),

  // In the launch stack, which has their presentation: navigators/launch and navigators/guest
  login: closedToLinks(route(() => import('./screens/LoginMain').then(file => file.LoginMain))),
  loginDecline: closedToLinks(
    route(() => import('./screens/LoginDeclineContainer').then(file => file.LoginDeclineContainer)),
  ),
  passwordResetRequired: closedToLinks(
    route(() =>
      import('./screens/PasswordResetRequiredContainer').then(
        file => file.PasswordResetRequiredContainer,
      ),
    ),
  ),
  twoFactorAuthPrompt: closedToLinks(
    route(() =>
      import('./screens/TwoFactorAuthPromptContainer').then(
        file => file.TwoFactorAuthPromptContainer,
      ),
    ),
  ),
  twoFactorAuthCheck: closedToLinks(
    route(() =>
      import('./screens/TwoFactorAuthCheckContainer').then(
        file => file.TwoFactorAuthCheckContainer,
      ),
    ),
  ),
  quickLoginOptionsPrompt: closedToLinks(
    route(() =>
      import('./screens/QuickLoginOptionsContainer').then(file => file.QuickLoginOptionsContainer),
    ),
  ),
  pinCodePrompt: closedToLinks(
    route(() =>
      import('./screens/PinCodePromptContainer').then(file => file.PinCodePromptContainer),
    ),
  ),
  pinCodeRegistration: closedToLinks(
    route(() =>
      import('./screens/PinCodeRegistrationContainer').then(
        file => file.PinCodeRegistrationContainer,
      ),
    ),
  ),
  biometricsRegistrationPrompt: closedToLinks(
    route(() =>
      import('./screens/BiometricsSetupPromptScreen').then(
        file => file.BiometricsSetupPromptScreen,
      ),
    ),
  ),
};
