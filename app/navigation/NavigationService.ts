import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';

import type { NavigationAction } from './actions';
import { closeRoute } from './closeRoute';
import type { RouteName, RouteParams } from './routeParams';

export type TopLevelNavigator = NavigationContainerRef<ParamListBase>;

let navigator: TopLevelNavigator | undefined;

const setTopLevelNavigator = (reference: TopLevelNavigator) => {
  navigator = reference;
};

const dispatch = (action: NavigationAction) =>
  navigator?.dispatch(closeRoute(action, navigator.getRootState()));

const navigate = <Name extends RouteName>(name: Name, params?: RouteParams[Name]) =>
  dispatch(CommonActions.navigate(name, params, { pop: true }));

const navigateReplace = (target: { routeName: RouteName; params?: object }) =>
  dispatch(StackActions.replace(target.routeName, target.params ?? {}));

const replace = (name: RouteName, params?: object, source?: string, target?: string) =>
  dispatch({ ...StackActions.replace(name, params), source, target });

const push = <Name extends RouteName>(name: Name, params?: RouteParams[Name]) =>
  dispatch(StackActions.push(name, params));

const reset = (state: Parameters<typeof CommonActions.reset>[0]) =>
  dispatch(CommonActions.reset(state));

const goBack = () => dispatch(CommonActions.goBack());

const canGoBack = () => navigator?.canGoBack();

const state = (): NavigationState | undefined => navigator?.getRootState();

const currentRoute = () => navigator?.getCurrentRoute();

const isReady = () => navigator?.isReady();

/** Back to the order that was being paid, or else to the list of orders. */
const returnToOrderScreen = () => {
  if (!navigator) return;
  const routes = state()?.routes[0]?.state?.routes ?? [];
  const route =
    routes.find(({ name }) => name === 'orderMain') ??
    routes.find(({ name }) => name === 'ordersManagement');
  if (route) navigate(route.name as RouteName, route.params);
  else dispatch(StackActions.popToTop());
};

/** Moves between screens from code that isn't one. Does nothing until the navigation container is there. */
export const NavigationService = {
  setTopLevelNavigator,
  dispatch,
  navigate,
  navigateReplace,
  replace,
  push,
  reset,
  goBack,
  back: goBack,
  canGoBack,
  state,
  rootState: state,
  currentRoute,
  isReady,
  returnToOrderScreen,
};
