import type { NavigationState } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { animation, whiteCard } from '#/core/navigation/presets';
import { defaultTransition } from '#/core/navigation/transitions';
import { s } from '#/core/styles/tachyons';
import { SearchBarContainer } from '#/features/shopping/search/bar/SearchBarContainer';

export const searchScreenOptions: StackNavigationOptions = {
  ...defaultTransition,
  headerShown: false,
  animation,
  cardStyle: whiteCard,
};

/** The layout of a stack whose screens share one search bar. */
export const underSearchBar =
  (context?: 'in-store') =>
  ({ state, children }: { state: NavigationState; children: ReactNode }) => (
    <View style={s.flx_i}>
      <SearchBarContainer context={context} currentRouteName={state.routes[state.index].name} />
      {children}
    </View>
  );
