import { createStackNavigator } from '@react-navigation/stack';

import { getBackButton } from '#/core/navigation/backButtons';
import { headerConfig } from '#/core/navigation/headerConfig';
import { fullCard } from '#/core/navigation/presets';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';

const Stack = createStackNavigator();

export const IdCheckBiometricV2Stack = () => (
  <Stack.Navigator screenLayout={ScreenLayout} screenOptions={{ cardStyle: fullCard }}>
    <Stack.Screen
      name="biometricContainerV2"
      getComponent={getScreen('biometricContainerV2')}
      options={{ headerShown: false }}
    />
    <Stack.Screen
      name="docTypeContainerV2"
      getComponent={getScreen('docTypeContainerV2')}
      options={props => ({
        ...headerConfig(props),
        headerLeft: getBackButton(props.navigation),
        title: '',
        headerTransparent: true,
      })}
    />
  </Stack.Navigator>
);
