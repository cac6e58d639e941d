import { createStackNavigator } from '@react-navigation/stack';

import { isIOS } from '#/core/helpers/platform';
import { getBackButton, getBackButtonAfterKeyboard } from '#/core/navigation/backButtons';
import { headerConfig, onboardingNavigationOptions } from '#/core/navigation/headerConfig';
import { type RouteOptions, slideWithHeader } from '#/core/navigation/presets';
import type { RouteName } from '#/core/navigation/routeParams';
import { palette } from '#/core/styles/palette';
import { getRegisterOptions } from '#/features/comingIn/register/registerOptions';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';
import { getTabs } from '../tabs/lazyTabs';

const Stack = createStackNavigator();

const standard: RouteOptions = {};
const noHeader: RouteOptions = { headerShown: false };

/** The first one is the stack's start. */
const routes = {
  launchRoot: props => headerConfig({ ...props, options: { backgroundColor: palette.primary } }),
  tabRoot: noHeader,
  onboarding: props => ({
    ...headerConfig({ ...props, options: { backgroundColor: palette.transparent } }),
    presentation: 'modal',
    headerTransparent: true,
    gestureEnabled: true,
    headerLeft: isIOS ? getBackButton(props.navigation) : () => null,
  }),
  login: ({ navigation }) => ({
    ...onboardingNavigationOptions,
    headerLeft: getBackButtonAfterKeyboard(navigation),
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
  register: getRegisterOptions({ isGuestModeOn: true }),
  registrationContainer: noHeader,
  verify: onboardingNavigationOptions,
} satisfies Partial<Record<RouteName, RouteOptions>>;

const names = Object.keys(routes) as (keyof typeof routes)[];

/** The tabs of a guest, and the way from them to logging in or signing up. */
export const GuestLaunchStack = () => (
  <Stack.Navigator screenLayout={ScreenLayout} screenOptions={slideWithHeader}>
    {names.map(name => (
      <Stack.Screen
        key={name}
        name={name}
        getComponent={name === 'tabRoot' ? getTabs : getScreen(name)}
        options={routes[name]}
      />
    ))}
  </Stack.Navigator>
);
