import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';
import { searchScreenOptions, underSearchBar } from './searchStackLayout';

const Stack = createStackNavigator();

const layout = underSearchBar('in-store');

export const LumoraCardSearchStack = () => (
  <Stack.Navigator layout={layout} screenLayout={ScreenLayout} screenOptions={searchScreenOptions}>
    <Stack.Screen
      name="inStoreSearchContainer"
      getComponent={getScreen('inStoreSearchContainer')}
      initialParams={{ context: 'in-store' }}
      options={{ animation: 'none' }}
    />
    <Stack.Screen name="productSearchResults" getComponent={getScreen('productSearchResults')} />
  </Stack.Navigator>
);
