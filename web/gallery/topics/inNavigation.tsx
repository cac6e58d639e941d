import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { View } from 'react-native';

const Stack = createStackNavigator();

/** Draws a component as a screen, for those that go back or open others. */
export const inNavigation = (Screen: ComponentType, height: number) => () => (
  <NavigationIndependentTree>
    <NavigationContainer>
      <View style={{ height }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="gallery" component={Screen} />
        </Stack.Navigator>
      </View>
    </NavigationContainer>
  </NavigationIndependentTree>
);
