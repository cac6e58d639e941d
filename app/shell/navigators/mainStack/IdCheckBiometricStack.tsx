import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';

import { fullCard } from '#/core/navigation/presets';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';

const Stack = createStackNavigator();

const overScreen: StackNavigationOptions = {
  title: '',
  headerBackButtonDisplayMode: 'minimal',
  headerTransparent: true,
  cardStyle: fullCard,
};

export const IdCheckBiometricStack = () => (
  <Stack.Navigator screenLayout={ScreenLayout} screenOptions={overScreen}>
    <Stack.Screen
      name="biometricContainer"
      getComponent={getScreen('biometricContainer')}
      options={{ headerShown: false }}
    />
    <Stack.Screen name="docTypeContainer" getComponent={getScreen('docTypeContainer')} />
    <Stack.Screen
      name="resubmitProfileContainer"
      getComponent={getScreen('resubmitProfileContainer')}
    />
    <Stack.Screen
      name="resubmitAddressContainer"
      getComponent={getScreen('resubmitAddressContainer')}
    />
  </Stack.Navigator>
);
