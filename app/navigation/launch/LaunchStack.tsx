import { createStackNavigator } from '@react-navigation/stack';

import { fadeModal } from '../presets';
import type { LaunchParams } from '../routeParams';
import { ScreenLayout } from '../ScreenLayout';
import { UnbuiltScreen } from '../UnbuiltScreen';

const Stack = createStackNavigator<LaunchParams>();

export const LaunchStack = () => (
  <Stack.Navigator screenLayout={ScreenLayout} screenOptions={fadeModal}>
    <Stack.Screen name="launchRoot" component={UnbuiltScreen} />
  </Stack.Navigator>
);
