import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';

import { LMErrorBoundary } from '#/core/sharedComponents/containers/LMErrorBoundary';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';
import { searchScreenOptions, underSearchBar } from './searchStackLayout';

const Stack = createStackNavigator();

/** The first one is the stack's start. */
const names = [
  'shopDirectory',
  'searchContainer',
  'storeSearchResults',
  'productSearchResults',
] as const;

/** A screen that is left takes the keyboard along: here from the search field that has just opened. */
const keepsKeyboard: StackNavigationOptions = { keyboardHandlingEnabled: false };

const layout = underSearchBar();

/** The feed and the search, which share the bar that floats over them. */
export const StoreStackWithErrorBoundaries = () => (
  <LMErrorBoundary>
    <Stack.Navigator
      layout={layout}
      screenLayout={ScreenLayout}
      screenOptions={searchScreenOptions}
    >
      {names.map(name => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={getScreen(name)}
          options={name === 'shopDirectory' ? keepsKeyboard : undefined}
        />
      ))}
    </Stack.Navigator>
  </LMErrorBoundary>
);
