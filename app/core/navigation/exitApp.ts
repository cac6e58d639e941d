import type { NavigationState, PartialState } from '@react-navigation/native';

/** The loading screen is no place to return to: nothing would ever lead on from it. */
export const hasWayBack = (routesBelow: readonly { name: string }[]) =>
  routesBelow.some(({ name }) => name !== 'appLoad');

/** Whether "back" leaves the app: in no navigator is there a way back from what is on show. */
export const exitApp = (
  state: NavigationState | PartialState<NavigationState> | undefined,
): boolean => {
  if (!state) return true;
  const index = state.index ?? 0;
  return !hasWayBack(state.routes.slice(0, index)) && exitApp(state.routes[index]?.state);
};
