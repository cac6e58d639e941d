import { createStackNavigator } from '@react-navigation/stack';

import { fullCard } from '#/core/navigation/presets';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';

const Stack = createStackNavigator();

export const MyLumoraStack = () => (
  <Stack.Navigator
    screenLayout={ScreenLayout}
    screenOptions={{ headerShown: false, cardStyle: fullCard }}
  >
    <Stack.Screen name="myLumoraScreen" getComponent={getScreen('myLumoraScreen')} />
  </Stack.Navigator>
);
