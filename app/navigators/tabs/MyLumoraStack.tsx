/*
 * Stack of the My Lumora tab, with a single screen. It is given through getComponent, so the
 * getter runs when the screen is rendered, not when this module loads.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { myLumoraScreens } from '../../myLumora/routes';
import { fullCard } from '../../navigation/presets';
import { ScreenLayout } from '../ScreenLayout';

const Stack = createStackNavigator();

export const MyLumoraStack = () => (
  <Stack.Navigator
    screenLayout={ScreenLayout}
    screenOptions={{ headerShown: false, cardStyle: fullCard }}
  >
    <Stack.Screen name="myLumoraScreen" getComponent={myLumoraScreens.myLumoraScreen} />
  </Stack.Navigator>
);
