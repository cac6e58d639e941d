import type { NavigationState, PartialState } from '@react-navigation/native';

import { NavigationService } from './NavigationService';

const isShown = (
  state: NavigationState | PartialState<NavigationState> | undefined,
  key?: string,
): boolean => {
  const route = state?.routes[state.index ?? 0];
  return Boolean(route && (route.key === key || isShown(route.state, key)));
};

/**
 * For a flow that opens something once its answer is there. Gives a way to ask whether the consumer has gone on, or
 * back, from the screen that shows now: then they are left alone.
 */
export const watchLeaving = () => {
  const key = NavigationService.currentRoute()?.key;
  return () => !isShown(NavigationService.state(), key);
};
