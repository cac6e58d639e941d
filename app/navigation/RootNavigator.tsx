import { createStackNavigator } from '@react-navigation/stack';

import { MainStack } from './mainStack/MainStack';
import type { RootParams } from './routeParams';

const Stack = createStackNavigator<RootParams>();

export const RootNavigator = () => (
  <Stack.Navigator initialRouteName="Main" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Main" component={MainStack} />
  </Stack.Navigator>
);
