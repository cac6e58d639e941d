/*
 * Renders one screen for each key of the merged option tables, so an options entry is what puts a
 * route in this stack. Its component comes from navigators or, failing that, from getScreen. Two
 * feature flags replace some options and decide whether ordersManagement is present.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useSelector } from 'react-redux';

import { getCustomPaymentRedesign, getMyLumoraTabEnabled } from '../../featureFlags/selectors';
import { type GetScreen, lazyScreen } from '../../navigation/lazyScreen';
import { fadeModal, type RouteOptions } from '../../navigation/presets';
import type { MainParams, MainRouteName } from '../../navigation/routeParams';
import { LaunchStack } from '../launch/LaunchStack';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen, type ScreenName } from '../screens';
import { featureOptions } from './featureOptions';
import { getFlagOptions } from './flagOptions';
import { groupOptions } from './groupOptions';

const Stack = createStackNavigator<MainParams>();

/**
 * Looked up before getScreen, whose table holds no navigators. LaunchStack is imported with this
 * module; the others load on demand.
 */
const navigators: Partial<Record<MainRouteName, GetScreen>> = {
  launch: () => LaunchStack,
  tabRoot: lazyScreen(() => import('../tabs/AppBottomTabs').then(file => file.AppBottomTabs)),
  idCheckBiometricV2: lazyScreen(() =>
    import('./IdCheckBiometricV2Stack').then(file => file.IdCheckBiometricV2Stack),
  ),
  idCheckBiometric: lazyScreen(() =>
    import('./IdCheckBiometricStack').then(file => file.IdCheckBiometricStack),
  ),
  categoriesMenu: lazyScreen(() =>
    import('./CategoriesMenuStack').then(file => file.CategoriesMenuStack),
  ),
};

/**
 * The type makes the two tables together cover each main route. A name in both would take its
 * options from groupOptions.
 */
const mainOptions: Record<MainRouteName, RouteOptions> = { ...featureOptions, ...groupOptions };

const routeNames = Object.keys(mainOptions) as MainRouteName[];

/**
 * React Navigation merges these beneath the params of a navigate call, so a caller can still
 * override showDoneButton.
 */
const initialParams: Partial<MainParams> = { lumoraCardPaymentList: { showDoneButton: true } };

/** Every screen of a signed-in consumer, over the tabs. */
export const MainStack = () => {
  const hasMyLumoraTab = useSelector(getMyLumoraTabEnabled);
  const hasPaymentRedesign = useSelector(getCustomPaymentRedesign);
  // Flag options come last and replace a route's whole entry, with no merging of fields.
  const options = { ...mainOptions, ...getFlagOptions({ hasMyLumoraTab, hasPaymentRedesign }) };
  // While the orders are a tab, they are no screen over the tabs.
  const names = routeNames.filter(name => name !== 'ordersManagement' || hasMyLumoraTab);
  return (
    <Stack.Navigator
      initialRouteName="appLoad"
      screenLayout={ScreenLayout}
      screenOptions={fadeModal}
    >
      {names.map(name => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={navigators[name] ?? getScreen(name as ScreenName)}
          initialParams={initialParams[name]}
          options={options[name]}
        />
      ))}
    </Stack.Navigator>
  );
};
