import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';

import { palette } from '../../sharedComponents/styles/palette';
import { animation, fullCard } from '../presets';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';
import { slideUpTransition } from '../transitions';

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
