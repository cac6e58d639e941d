import type { NavigationState, PartialState } from '@react-navigation/native';

type AnyState = NavigationState | PartialState<NavigationState>;
type AnyRoute = AnyState['routes'][number];

const focusedRoute = (state: AnyState): AnyRoute | undefined => state.routes[state.index ?? 0];

const deepestRoute = (route: AnyRoute | undefined, stopName?: string): AnyRoute | undefined =>
  route?.state?.routes.length ? getActiveRoute(route.state, stopName) : route;

/** The deepest route on show. The stores tab always counts as its shop directory. */
export const getActiveRoute = (
  state: AnyState | undefined,
  stopName?: string,
): AnyRoute | undefined => {
  const focused = state && focusedRoute(state);
  if (focused?.name === 'stores') {
    const shopDirectory = focused.state?.routes.find(({ name }) => name === 'storesNavigator');
    return deepestRoute(shopDirectory, stopName);
  }
  return focused?.name === stopName ? focused : deepestRoute(focused, stopName);
};

export const getActiveRouteName = (state: AnyState | undefined) =>
  state ? getActiveRoute(state)?.name : null;

const ID_CHECK_ROUTES = ['idCheckModal', 'idCheckBiometric', 'idCheckBiometricV2', 'auIdCheck'];

/** Looks at this navigator's own routes only, so give it the state of the main tree's stack. */
export const getIsShowingIdCheckModal = (state: AnyState | undefined) =>
  !!state?.routes.some(({ name }) => ID_CHECK_ROUTES.includes(name));

/** Whether this route, or a navigator inside it, takes whoever asks for the name. */
export const leadsTo = ({ name, state }: AnyRoute, target: string): boolean =>
  name === target ||
  !!state?.routeNames?.includes(target) ||
  !!state?.routes.some(route => leadsTo(route, target));
