import type { NavigationState, PartialState } from '@react-navigation/native';

/** Whether "back" leaves the app: nothing lies below what is on show, in no navigator. */
export const exitApp = (
  state: NavigationState | PartialState<NavigationState> | undefined,
): boolean => {
  if (!state) return true;
  const index = state.index ?? 0;
  return index === 0 && exitApp(state.routes[index]?.state);
};
