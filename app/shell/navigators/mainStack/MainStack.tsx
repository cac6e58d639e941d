import { createStackNavigator } from '@react-navigation/stack';

import { hasWayBack } from '#/core/navigation/exitApp';
import { lazyScreen } from '#/core/navigation/lazyScreen';
import { fadeModal, type GetOptions, noGesture } from '#/core/navigation/presets';
import type { Route } from '#/core/navigation/route';
import { getTabsToDisplay } from '#/core/navigation/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { LaunchStack } from '../launch/LaunchStack';
import { getStoreModals } from '../modal/getStoreModals';
import { routes } from '../routes';
import { ScreenLayout } from '../ScreenLayout';
import { getTabs } from '../tabs/lazyTabs';

const Stack = createStackNavigator();

const navigators: Record<string, Route> = {
  launch: { getComponent: () => LaunchStack },
  tabRoot: {
    getComponent: getTabs,
    // The label of the tab on show: screens over the tabs name it in their back button.
    mainOptions: ({ route }) => ({ title: (route.params as { title?: string })?.title ?? '' }),
  },
  idCheckBiometricV2: {
    getComponent: lazyScreen(() =>
      import('./IdCheckBiometricV2Stack').then(file => file.IdCheckBiometricV2Stack),
    ),
  },
  idCheckBiometric: {
    getComponent: lazyScreen(() =>
      import('./IdCheckBiometricStack').then(file => file.IdCheckBiometricStack),
    ),
  },
  categoriesMenu: {
    getComponent: lazyScreen(() =>
      import('./CategoriesMenuStack').then(file => file.CategoriesMenuStack),
    ),
  },
  shopModalStack: { getComponent: getStoreModals },
};

const entries = [
  ...Object.entries(navigators),
  ...Object.entries<Route>(routes).filter(([, { mainOptions }]) => mainOptions),
];

/** A swipe must not lead back to the loading screen either. */
const screenOptions: GetOptions = ({ navigation, route }) => {
  const open = navigation.getState()?.routes ?? [];
  const position = open.findIndex(({ key }) => key === route.key);
  const below = position < 0 ? open : open.slice(0, position);
  return hasWayBack(below) ? fadeModal : { ...fadeModal, ...noGesture };
};

/** Every screen of a signed-in consumer, over the tabs. */
export const MainStack = () => {
  const hasOrdersTab = useAppSelector(state =>
    getTabsToDisplay(state).includes('ordersManagement'),
  );
  // While the orders are a tab, they are no screen over the tabs.
  const shown = entries.filter(([name]) => name !== 'ordersManagement' || !hasOrdersTab);
  return (
    <Stack.Navigator
      initialRouteName="appLoad"
      screenLayout={ScreenLayout}
      screenOptions={screenOptions}
    >
      {shown.map(([name, { getComponent, initialParams, mainOptions }]) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={getComponent}
          initialParams={initialParams}
          options={mainOptions}
        />
      ))}
    </Stack.Navigator>
  );
};
