import { createStackNavigator } from '@react-navigation/stack';

import { animation, noGesture, slide, whiteCard } from '#/core/navigation/presets';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';
import { LumoraCardSearchStack } from './LumoraCardSearchStack';

const Stack = createStackNavigator();

export const LumoraCardStack = () => (
  <Stack.Navigator
    screenLayout={ScreenLayout}
    screenOptions={{ ...slide, animation, headerShown: false, cardStyle: whiteCard }}
  >
    <Stack.Screen
      name="lumoraCardInStore"
      getComponent={getScreen('lumoraCardInStore')}
      // It would take the keyboard from the search field that opens over it.
      options={{ keyboardHandlingEnabled: false }}
    />
    <Stack.Screen
      name="lumoraCardTryAgainError"
      getComponent={getScreen('lumoraCardTryAgainError')}
    />
    <Stack.Screen
      name="lumoraCardIncompatible"
      getComponent={getScreen('lumoraCardIncompatible')}
      options={noGesture}
    />
    <Stack.Screen
      name="lumoraCardSearchStack"
      component={LumoraCardSearchStack}
      options={noGesture}
    />
  </Stack.Navigator>
);
