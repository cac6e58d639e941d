import { createStackNavigator } from '@react-navigation/stack';

import { LaunchStack } from '../launch/LaunchStack';
import { fadeModal } from '../presets';
import type { MainParams } from '../routeParams';
import { ScreenLayout } from '../ScreenLayout';
import { UnbuiltScreen } from '../UnbuiltScreen';

const Stack = createStackNavigator<MainParams>();

export const MainStack = () => (
  <Stack.Navigator screenLayout={ScreenLayout} screenOptions={fadeModal}>
    <Stack.Screen name="appLoad" component={UnbuiltScreen} />
    <Stack.Screen name="launch" component={LaunchStack} />
    <Stack.Screen name="tabRoot" component={UnbuiltScreen} />
    <Stack.Screen name="onboarding" component={UnbuiltScreen} />
    <Stack.Screen name="termsWebView" component={UnbuiltScreen} />
  </Stack.Navigator>
);
