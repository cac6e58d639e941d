import { type NavigationState, type PartialState, StackActions } from '@react-navigation/native';

import { navigateUnchecked } from './actions';
import { NavigationService } from './NavigationService';
import type { RouteName } from './routeParams';

// A flow outlives the screen that started it: by its answer the consumer may have gone on, or back.

export interface OpenRoute {
  name: string;
  params?: object;
}

/** Its name, or a look at it: where one name is open for this order or for another. */
export type Screen = RouteName | ((route: OpenRoute) => boolean);

const isOneOf = (screens: readonly Screen[]) => (route: OpenRoute) =>
  screens.some(screen => (typeof screen === 'string' ? screen === route.name : screen(route)));

/** On top of all others. */
export const isOnShow = (...screens: Screen[]) => {
  const route = NavigationService.currentRoute();
  return route !== undefined && isOneOf(screens)(route);
};

/** In the main stack, maybe under others. */
export const isOpen = (...screens: Screen[]) =>
  NavigationService.openRoutes().some(isOneOf(screens));

/** Takes these alone out of the main stack: what the consumer has opened over them stays. */
export const closeScreens = (...screens: Screen[]) => {
  const target = NavigationService.mainStack()?.key;
  for (const { key: source } of NavigationService.openRoutes().filter(isOneOf(screens)))
    NavigationService.dispatch({ ...StackActions.pop(), source, target });
};

/** Closes the screens of something that is done. Whoever was still there is led back to where it began. */
export const returnTo = (name: RouteName, ...finished: Screen[]) => {
  const isAwaited = isOnShow(...finished);
  closeScreens(...finished);
  if (isAwaited) NavigationService.dispatch(navigateUnchecked(name));
};

const isShown = (
  state: NavigationState | PartialState<NavigationState> | undefined,
  key?: string,
): boolean => {
  const route = state?.routes[state.index ?? 0];
  return Boolean(route && (route.key === key || isShown(route.state, key)));
};

/** Gives a way to ask whether the screen that shows now has been left. */
export const watchLeaving = () => {
  const key = NavigationService.currentRoute()?.key;
  return () => !isShown(NavigationService.state(), key);
};
