import { createStackNavigator } from '@react-navigation/stack';

import { headerConfig } from '#/core/navigation/headerConfig';
import {
  animation,
  lockedModal,
  modal,
  type RouteOptions,
  sheet,
  transparentCard,
  whiteCard,
} from '#/core/navigation/presets';
import type { RouteName } from '#/core/navigation/routeParams';
import { defaultTransition } from '#/core/navigation/transitions';
import { helpHome, helpPage } from '#/features/service/helpCentre/routes';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';
import { GuestLaunchStack } from './GuestLaunchStack';

const Stack = createStackNavigator();

const offerSheet: RouteOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  cardStyle: transparentCard,
};

/** The first one is the stack's start. */
const routes = {
  appLoad: defaultTransition,
  launch: defaultTransition,
  inAppBrowser: { ...defaultTransition, ...lockedModal },
  inAppBrowserBottomSheet: { ...defaultTransition, ...sheet },
  ghostCardBrowser: { ...defaultTransition, ...lockedModal },
  secretMenu: { ...defaultTransition, headerShown: true, title: '' },
  offerBottomSheet: offerSheet,
  offerBottomSheetForFeed: offerSheet,
  categoryScreenFiltersModal: offerSheet,
  productSearchFiltersModal: modal,
  debugFeatureFlags: { headerShown: true, title: 'Set overrides' },
  zendeskHelpCenter: helpHome,
  zendeskHelpArticle: helpPage,
  termsWebView: {},
  privacyWebView: {},
} satisfies Partial<Record<RouteName, RouteOptions>>;

const names = Object.keys(routes) as (keyof typeof routes)[];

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
        getComponent={name === 'launch' ? () => GuestLaunchStack : getScreen(name)}
        options={routes[name]}
      />
    ))}
  </Stack.Navigator>
);
