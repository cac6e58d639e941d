/*
 * Builds the guest stack from one table: the keys of routes give the screens and their order, the
 * values their options. Components come from getScreen, except for launch, which is a nested
 * stack. A route's own options win over stackOptions.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { headerConfig } from '../../navigation/headerConfig';
import {
  animation,
  modal,
  noGesture,
  type RouteOptions,
  sheet,
  transparentCard,
  whiteCard,
} from '../../navigation/presets';
import type { GuestParams } from '../../navigation/routeParams';
import { defaultTransition } from '../../navigation/transitions';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen, type ScreenName } from '../screens';
import { GuestLaunchStack } from './GuestLaunchStack';

const Stack = createStackNavigator<GuestParams>();

/**
 * The transparent card replaces the white one from stackOptions, which would hide the screen
 * beneath.
 */
const offerSheet: RouteOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  cardStyle: transparentCard,
};

/** The first one is the stack's start. */
const routes: Record<keyof GuestParams, RouteOptions> = {
  appLoad: defaultTransition,
  launch: defaultTransition,
  inAppBrowser: { ...defaultTransition, ...modal, ...noGesture },
  inAppBrowserBottomSheet: { ...defaultTransition, ...sheet },
  ghostCardBrowser: { ...defaultTransition, ...modal, ...noGesture },
  secretMenu: { ...defaultTransition, headerShown: true, title: '' },
  offerBottomSheet: offerSheet,
  offerBottomSheetForFeed: offerSheet,
  categoryScreenFiltersModal: offerSheet,
  debugFeatureFlags: { headerShown: true, title: 'Set overrides' },
  termsWebView: {},
  privacyWebView: {},
};

/**
 * Object.keys keeps the written order of these keys. The navigator gets no initialRouteName, so
 * moving appLoad from the top would change the start.
 */
const names = Object.keys(routes) as (keyof GuestParams)[];

/**
 * headerShown follows the spread so that it wins over headerConfig. secretMenu and
 * debugFeatureFlags switch the header on again.
 */
const stackOptions: RouteOptions = props => ({
  ...headerConfig(props),
  headerShown: false,
  animation,
  cardStyle: whiteCard,
});

/** What a visitor without an account may use. */
export const GuestStack = () => (
  <Stack.Navigator screenLayout={ScreenLayout} screenOptions={stackOptions}>
    {names.map(name => (
      <Stack.Screen
        key={name}
        name={name}
        getComponent={name === 'launch' ? () => GuestLaunchStack : getScreen(name as ScreenName)}
        options={routes[name]}
      />
    ))}
  </Stack.Navigator>
);
