import { createStackNavigator } from '@react-navigation/stack';

import { getResetToLaunchBackButton } from '#/core/navigation/backButtons';
import { onboardingNavigationOptions } from '#/core/navigation/headerConfig';
import { noGesture, type RouteOptions, slideWithHeader } from '#/core/navigation/presets';
import type { ScreenName } from '#/core/navigation/routeParams';
import { manualAddressOptions } from '#/features/comingIn/register/manualAddressOptions';
import { getRegisterOptions } from '#/features/comingIn/register/registerOptions';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';

const Stack = createStackNavigator();

const standard: RouteOptions = {};
const noHeader: RouteOptions = { headerShown: false };
/** No swipe leaves it: a flow waits there. */
const locked: RouteOptions = { headerShown: false, ...noGesture };
const onboarding: RouteOptions = onboardingNavigationOptions;

/** The first one is the stack's start. */
const routes = {
  launchRoot: noHeader,
  login: ({ navigation }) => ({
    ...onboardingNavigationOptions,
    headerLeft: getResetToLaunchBackButton(navigation),
  }),
  twoFactorAuthPrompt: standard,
  loginDecline: noHeader,
  passwordResetRequired: noHeader,
  twoFactorAuthCheck: standard,
  emailRecoveryPrompt: standard,
  requestPasswordReset: standard,
  resetPasswordEmailEntry: standard,
  resetPasswordCheck: standard,
  resetPassword: standard,
  register: getRegisterOptions(),
  registerName: onboarding,
  registrationContainer: locked,
  registerAddressSearch: onboarding,
  registerAddressManual: manualAddressOptions,
  registerAddCard: { ...onboardingNavigationOptions, ...noGesture },
  privacySettings: standard,
  privacyPolicy: standard,
  registerAddCardV2: locked,
  registerForPushNotifications: locked,
  registerForPushNotificationsV2: locked,
  quickLoginOptionsPrompt: locked,
  preApprovedSpendPrompt: locked,
  creditLoading: locked,
  biometricsRegistrationPrompt: locked,
  privacyPrompt: locked,
  verify: onboarding,
  pinCodeRegistration: onboarding,
  pinCodePrompt: locked,
  addCardAddressSearch: standard,
  addCardAddressManual: standard,
} satisfies Partial<Record<ScreenName, RouteOptions>>;

const names = Object.keys(routes) as (keyof typeof routes)[];

/** Launch, login, sign-up and the prompts after a login. */
export const LaunchStack = () => (
  <Stack.Navigator screenLayout={ScreenLayout} screenOptions={slideWithHeader}>
    {names.map(name => (
      <Stack.Screen key={name} name={name} getComponent={getScreen(name)} options={routes[name]} />
    ))}
  </Stack.Navigator>
);
