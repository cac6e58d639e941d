import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';

import { animation, fullCard } from '#/core/navigation/presets';
import { slideUpTransition } from '#/core/navigation/transitions';
import { palette } from '#/core/styles/palette';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';

const Stack = createStackNavigator();

const slideUp: StackNavigationOptions = {
  presentation: 'modal',
  animation,
  headerShown: false,
  cardStyle: { ...fullCard, backgroundColor: palette.primary },
  ...slideUpTransition,
};

export const CategoriesMenuStack = () => (
  <Stack.Navigator screenLayout={ScreenLayout} screenOptions={slideUp}>
    <Stack.Screen name="categoriesMenuRoot" getComponent={getScreen('categoriesMenuRoot')} />
  </Stack.Navigator>
);
