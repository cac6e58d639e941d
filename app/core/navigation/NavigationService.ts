import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';

import { type NavigationAction, navigateUnchecked } from './actions';
import type { ParamsArgument, RouteName, RouteParams } from './routeParams';

export type TopLevelNavigator = NavigationContainerRef<ParamListBase>;

let navigator: TopLevelNavigator | undefined;

/** Android may end the app's view while its flows run on. What they open meanwhile waits for the next view. */
const missed: NavigationAction[] = [];

const dispatch = (action: NavigationAction): void => {
  if (!navigator) return;
  if (navigator.isReady()) navigator.dispatch(action);
  else missed.push(action);
};

const setTopLevelNavigator = (reference: TopLevelNavigator) => {
  navigator = reference;
  missed.splice(0).forEach(dispatch);
};

/** Returns to the route when it is open already. */
const navigate = <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void =>
  dispatch(navigateUnchecked(name, params));

const navigateReplace = <Name extends RouteName>(target: {
  routeName: Name;
  params: RouteParams[Name];
}): void => dispatch(StackActions.replace(target.routeName, target.params ?? {}));

const replace = <Name extends RouteName>(
  name: Name,
  params: RouteParams[Name],
  source?: string,
  target?: string,
): void => dispatch({ ...StackActions.replace(name, params), source, target });

const push = <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void =>
  dispatch(StackActions.push(name, params));

const popToTop = () => dispatch(StackActions.popToTop());

const reset = (state: Parameters<typeof CommonActions.reset>[0]) =>
  dispatch(CommonActions.reset(state));

const goBack = () => dispatch(CommonActions.goBack());

const canGoBack = () => navigator?.canGoBack();

const state = (): NavigationState | undefined => navigator?.getRootState();

const mainStack = () => state()?.routes[0]?.state;

/** The screens of the main stack, from the bottom up. */
const openRoutes = () => mainStack()?.routes ?? [];

const currentRoute = () => navigator?.getCurrentRoute();

const isReady = () => navigator?.isReady();

/** Back to the order that was being paid, or else to the list of orders. */
const returnToOrderScreen = () => {
  if (!navigator) return;
  const routes = openRoutes();
  const route =
    routes.find(({ name }) => name === 'orderMain') ??
    routes.find(({ name }) => name === 'ordersManagement');
  if (route) dispatch(navigateUnchecked(route.name, route.params));
  else popToTop();
};

/** The one way to open a screen. Does nothing before the first navigation container is there. */
export const NavigationService = {
  setTopLevelNavigator,
  dispatch,
  navigate,
  navigateReplace,
  replace,
  push,
  popToTop,
  reset,
  goBack,
  back: goBack,
  canGoBack,
  state,
  rootState: state,
  mainStack,
  openRoutes,
  currentRoute,
  isReady,
  returnToOrderScreen,
};
