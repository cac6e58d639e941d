/*
 * Maps route names to functions that return a screen component, in the form a navigator takes as
 * getComponent. Each entry in the table wraps a dynamic import in lazyScreen or
 * lazyScreenWithParams and picks one named export from the loaded module. Stacks call getScreen,
 * which looks in the table first and falls back to UnbuiltScreen. The table's type demands an
 * entry for each ScreenName outside UnbuiltRoute, so a newly declared route fails type checking
 * until it has a screen here or is listed as unbuilt.
 */
import { type GetScreen, lazyScreen, lazyScreenWithParams } from './lazyScreen';
import type {
  GuestLaunchParams,
  GuestParams,
  LaunchParams,
  MainParams,
  NestedParams,
  StoresTabParams,
} from './routeParams';
import type { UnbuiltRoute } from './unbuiltRoutes';
import { UnbuiltScreen } from './UnbuiltScreen';

/** Routes that hold a navigator; the stack that has them names it. */
type NavigatorRoute =
  | 'launch'
  | 'tabRoot'
  | 'idCheckBiometricV2'
  | 'idCheckBiometric'
  | 'categoriesMenu'
  | 'shopModalStack';

/**
 * The keys of six param lists are joined, so a route that several stacks declare counts once, and
 * the navigator routes are then taken away. For example, 'launch' is a main route but is no
 * ScreenName, so the table needs no entry for it. A route that gets a navigator of its own must
 * join NavigatorRoute, or the table will demand a screen for it.
 */
export type ScreenName = Exclude<
  | keyof MainParams
  | keyof LaunchParams
  | keyof GuestLaunchParams
  | keyof GuestParams
  | keyof StoresTabParams
  | keyof NestedParams,
  NavigatorRoute
>;

/** The screen of each route, whichever stack has it. */
const screens: Record<Exclude<ScreenName, UnbuiltRoute>, GetScreen> = {
  inboxNotifications: lazyScreen(() =>
    import('../inbox/screens/InboxNotificationsContainer').then(
      file => file.InboxNotificationsContainer,
    ),
  ),
  messagingBottomSheet: lazyScreen(() =>
    import('../inbox/screens/MessagingBottomSheet').then(file => file.MessagingBottomSheet),
  ),
  launchRoot: lazyScreen(() =>
    import('../onboarding/screens/LaunchContainer').then(file => file.LaunchContainer),
  ),
  appLoad: lazyScreen(() =>
    import('../login/screens/AppLoadContainer').then(file => file.AppLoadContainer),
  ),
  onboarding: lazyScreen(() =>
    import('../onboarding/screens/OnboardingContainer').then(file => file.OnboardingContainer),
  ),
  login: lazyScreen(() => import('../login/screens/LoginMain').then(file => file.LoginMain)),
  loginDecline: lazyScreenWithParams(() =>
    import('../login/screens/LoginDeclineContainer').then(file => file.LoginDeclineContainer),
  ),
  passwordResetRequired: lazyScreenWithParams(() =>
    import('../login/screens/PasswordResetRequiredContainer').then(
      file => file.PasswordResetRequiredContainer,
    ),
  ),
  twoFactorAuthPrompt: lazyScreenWithParams(() =>
    import('../login/screens/TwoFactorAuthPromptContainer').then(
      file => file.TwoFactorAuthPromptContainer,
    ),
  ),
  twoFactorAuthCheck: lazyScreenWithParams(() =>
    import('../login/screens/TwoFactorAuthCheckContainer').then(
      file => file.TwoFactorAuthCheckContainer,
    ),
  ),
  pinCodeLogin: lazyScreenWithParams(() =>
    import('../login/screens/PinCodeLoginContainer').then(file => file.PinCodeLoginContainer),
  ),
  pinCodeRegistration: lazyScreenWithParams(() =>
    import('../login/screens/PinCodeRegistrationContainer').then(
      file => file.PinCodeRegistrationContainer,
    ),
  ),
  pinCodeEnable: lazyScreenWithParams(() =>
    import('../login/screens/PinCodeRegistrationContainer').then(
      file => file.PinCodeRegistrationContainer,
    ),
  ),
  quickLoginOptionsPrompt: lazyScreenWithParams(() =>
    import('../login/screens/QuickLoginOptionsContainer').then(
      file => file.QuickLoginOptionsContainer,
    ),
  ),
  biometricsBottomSheet: lazyScreenWithParams(() =>
    import('../login/screens/BiometricsBottomSheet').then(file => file.BiometricsBottomSheet),
  ),
  pinCodePrompt: lazyScreen(() =>
    import('../login/screens/PinCodePromptContainer').then(file => file.PinCodePromptContainer),
  ),
  biometricsRegistrationPrompt: lazyScreen(() =>
    import('../login/screens/BiometricsSetupPromptScreen').then(
      file => file.BiometricsSetupPromptScreen,
    ),
  ),
  biometricsCompatLoginScreen: lazyScreen(() =>
    import('../login/screens/BiometricsCompatLoginScreen').then(
      file => file.BiometricsCompatLoginScreen,
    ),
  ),
  resetPasswordEmailEntry: lazyScreenWithParams(() =>
    import('../passwordReset/screens/PasswordResetEmailEntry').then(
      file => file.PasswordResetEmailEntry,
    ),
  ),
  requestPasswordReset: lazyScreenWithParams(() =>
    import('../passwordReset/screens/RequestPasswordResetContainer').then(
      file => file.RequestPasswordResetContainer,
    ),
  ),
  resetPasswordCheck: lazyScreenWithParams(() =>
    import('../passwordReset/screens/PasswordResetCheckContainer').then(
      file => file.PasswordResetCheckContainer,
    ),
  ),
  emailRecoveryPrompt: lazyScreenWithParams(() =>
    import('../passwordReset/screens/EmailRecoveryContainer').then(
      file => file.EmailRecoveryContainer,
    ),
  ),
  resetPassword: lazyScreenWithParams(() =>
    import('../passwordReset/screens/PasswordResetContainer').then(
      file => file.PasswordResetContainer,
    ),
  ),
};

/**
 * One shared getter serves each unbuilt route. UnbuiltScreen is imported along with this module,
 * so there is nothing to load when it opens.
 */
const getUnbuiltScreen: GetScreen = () => UnbuiltScreen;

/**
 * Returns the getter without calling it. 'login' is in the table and gives its lazy getter, while
 * 'termsWebView' is not and gives getUnbuiltScreen. The check runs on the real keys, so a
 * navigator route cast to ScreenName, such as 'launch', raises no error and also ends at
 * UnbuiltScreen: stacks must pick their navigators before they ask here.
 */
export const getScreen = (name: ScreenName): GetScreen =>
  name in screens ? screens[name as keyof typeof screens] : getUnbuiltScreen;
