import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';

import type { NavigationAction } from '#/core/navigation/actions';
import type { RouteName } from '#/core/navigation/routeParams';
import type { ResolvedPath } from './resolvePath';

type Routes = PartialState<NavigationState>['routes'];

/** Where "back" leads from a screen that a path opened inside one of these. */
const FIRST_SCREENS: Partial<Record<RouteName, RouteName>> = {
  launch: 'launchRoot',
  stores: 'storesNavigator',
};

const WITHOUT_TABS_BELOW: RouteName[] = ['tabRoot', 'launch', 'appLoad', 'onboarding'];

const toState = (routes: Routes) => ({ index: routes.length - 1, routes });

const toRoutes = (
  [name, ...deeper]: RouteName[],
  params: ResolvedPath['params'],
  below: RouteName | undefined,
): Routes => {
  const route = deeper.length
    ? { name, state: toState(toRoutes(deeper, params, FIRST_SCREENS[name])) }
    : { name, params };
  return below && below !== name && name !== 'tabRoot' ? [{ name: below }, route] : [route];
};

export const resetToRoute = ({ names, params }: ResolvedPath): NavigationAction => {
  const below = WITHOUT_TABS_BELOW.includes(names[0]) ? undefined : 'tabRoot';
  return CommonActions.reset(toState(toRoutes(names, params, below)));
};
