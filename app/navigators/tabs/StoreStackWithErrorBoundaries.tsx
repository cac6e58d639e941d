import type { NavigationState } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { animation, whiteCard } from '../../navigation/presets';
import { defaultTransition } from '../../navigation/transitions';
import { SearchBarContainer } from '../../search/bar/SearchBarContainer';
import { LMErrorBoundary } from '../../sharedComponents/containers/LMErrorBoundary';
import { s } from '../../styles/tachyons';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';

const Stack = createStackNavigator();

/** The first one is the stack's start. */
const names = [
  'shopDirectory',
  'searchContainer',
  'storeSearchResults',
  'productSearchResults',
] as const;

const screenOptions: StackNavigationOptions = {
  ...defaultTransition,
  headerShown: false,
  animation,
  cardStyle: whiteCard,
};

/** A screen that is left takes the keyboard along: here from the search field that has just opened. */
const keepsKeyboard: StackNavigationOptions = { keyboardHandlingEnabled: false };

const underSearchBar = ({ state, children }: { state: NavigationState; children: ReactNode }) => (
  <View style={s.flx_i}>
    <SearchBarContainer currentRouteName={state.routes[state.index].name} />
    {children}
  </View>
);

/** The feed and the search, which share the bar that floats over them. */
export const StoreStackWithErrorBoundaries = () => (
  <LMErrorBoundary>
    <Stack.Navigator
      layout={underSearchBar}
      screenLayout={ScreenLayout}
      screenOptions={screenOptions}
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
