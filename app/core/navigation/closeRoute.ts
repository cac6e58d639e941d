import { type NavigationState, type PartialState, StackActions } from '@react-navigation/native';

import type { NavigationAction } from './actions';

type AnyState = NavigationState | PartialState<NavigationState>;

const findState = (state: AnyState, key: string): AnyState | undefined => {
  if (state.key === key) return state;
  for (const route of state.routes) {
    const found = route.state && findState(route.state, key);
    if (found) return found;
  }
  return undefined;
};

/**
 * A go-back that names a route closes it and every route above it; the navigation library would
 * take only that one out of the stack.
 */
export const closeRoute = (
  action: NavigationAction,
  rootState: NavigationState | undefined,
): NavigationAction => {
  if (action.type !== 'GO_BACK' || !action.source || !action.target || !rootState) return action;
  const routes = findState(rootState, action.target)?.routes ?? [];
  const position = routes.findIndex(({ key }) => key === action.source);
  if (position < 1) return action;
  return { ...StackActions.pop(routes.length - position), target: action.target };
};
