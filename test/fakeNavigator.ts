import {
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
} from '@react-navigation/native';

import type { NavigationAction } from '#/core/navigation/actions';
import { NavigationService, type TopLevelNavigator } from '#/core/navigation/NavigationService';

interface Route {
  name: string;
  params?: object;
  state?: { index?: number; routes: Route[] };
}

const TREES = ['Main', 'Guest'];

const deepest = (route: Route): Route => {
  const { routes = [], index = routes.length - 1 } = route.state ?? {};
  return routes[index] ? deepest(routes[index]) : route;
};

/** The routes of inner stacks join the one stack. Tabs are no stack, and stay inside their route. */
const flatten = (route: Route): Route[] =>
  route.state && route.name !== 'tabRoot' ? route.state.routes.flatMap(flatten) : [route];

/** `navigate('launch', { screen })` opens that screen, and one inside it that its params name. */
const withInnerScreen = (action: NavigationAction): NavigationAction => {
  const { screen, params } = ('payload' in action && Object(action.payload).params) || {};
  if (!screen) return action;
  if (params?.state) return { ...action, payload: params.state.routes[0] } as NavigationAction;
  return { ...action, payload: { name: screen, params, pop: true } } as NavigationAction;
};

/**
 * Stands in for the navigation container, with one stack that takes every route. `screens` lists where
 * the app was sent, with "back" for a step back; `current` and `stack` tell what is open. Who looks at the
 * main stack finds an inner screen where it would be: inside another route.
 */
export const fakeNavigator = (
  onChange?: (top: Route) => void,
  isInner: (name: string) => boolean = () => false,
) => {
  const router = StackRouter({});
  const options = { routeNames: ['appLoad'], routeParamList: {}, routeGetIdList: {} };
  const screens: string[] = [];
  let tree = 'Main';
  let state: StackNavigationState<ParamListBase> = router.getInitialState(options);
  const top = () => deepest(state.routes[state.index]);

  const reset = (routes: Route[]) => {
    if (TREES.includes(routes[0].name)) tree = routes[0].name;
    const flat = routes.flatMap(flatten);
    options.routeNames.push(...flat.map(({ name }) => name));
    state = router.getRehydratedState({ routes: flat }, options);
    screens.push(top().name);
  };

  const move = (action: NavigationAction) => {
    const { name }: Partial<Route> = ('payload' in action && Object(action.payload)) || {};
    if (name) options.routeNames.push(name);
    const known = { ...state, routeNames: options.routeNames };
    const next = router.getStateForAction(known, action, options);
    if (next) state = router.getRehydratedState(next, options);
    if (action.type !== 'SET_PARAMS') screens.push(name ?? 'back');
  };

  const dispatch = (action: NavigationAction) => {
    const before = top();
    if (action.type === 'RESET') reset(action.payload?.routes as Route[]);
    else move(withInnerScreen(action));
    if (top().name !== before.name) onChange?.(top());
  };

  const toMainRoute = (route: Route) =>
    isInner(route.name) ? { name: 'launch', state: { index: 0, routes: [route] } } : route;

  NavigationService.setTopLevelNavigator({
    dispatch,
    getRootState: () => ({
      index: 0,
      routes: [{ name: tree, state: { ...state, routes: state.routes.map(toMainRoute) } }],
    }),
    getCurrentRoute: top,
    canGoBack: () => state.index > 0,
    isReady: () => true,
  } as unknown as TopLevelNavigator);

  return {
    screens,
    current: () => top().name,
    params: () => top().params,
    stack: () => state.routes.map(({ name }) => name),
  };
};
