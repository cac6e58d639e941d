import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';

import { animation, whiteCard } from '#/core/navigation/presets';
import { defaultTransition } from '#/core/navigation/transitions';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';

const Stack = createStackNavigator();

const options: StackNavigationOptions = {
  presentation: 'modal',
  animation,
  headerShown: false,
  cardStyle: whiteCard,
  ...defaultTransition,
};

/** A store's detail and the grid of found stores. */
export const ModalStack = () => (
  <Stack.Navigator screenLayout={ScreenLayout} screenOptions={options}>
    <Stack.Screen name="storeDetailModal" getComponent={getScreen('storeDetailModal')} />
    <Stack.Screen
      name="searchGridContainerModal"
      getComponent={getScreen('searchGridContainerModal')}
    />
  </Stack.Navigator>
);
