import { createStackNavigator } from '@react-navigation/stack';

import { lazyScreen } from '#/core/navigation/lazyScreen';
import { animation, fullCard } from '#/core/navigation/presets';
import { MainStack } from './mainStack/MainStack';
import { ScreenLayout } from './ScreenLayout';

const Stack = createStackNavigator();

const getGuestStack = lazyScreen(() => import('./guest/GuestStack').then(file => file.GuestStack));

export const RootNavigator = () => (
  <Stack.Navigator
    initialRouteName="Main"
    screenLayout={ScreenLayout}
    screenOptions={{ headerShown: false, animation, cardStyle: fullCard }}
  >
    <Stack.Screen name="Main" component={MainStack} />
    <Stack.Screen name="Guest" getComponent={getGuestStack} />
  </Stack.Navigator>
);
