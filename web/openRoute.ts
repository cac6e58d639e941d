import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { findRoute } from '#/core/navigation/routeTable';
import { isOpenToLinks } from '#/features/service/links/deepLinkRules';
import { routes } from '#/shell/navigators/routes';
import type { RouteControls } from './routeControls';

declare global {
  interface Window extends Partial<RouteControls> {}
}

/** The launch's first screen would begin anew, and the shop modals' needs a store. */
const WITHOUT_FIRST_SCREEN = new Set(['launch', 'shopModalStack']);

const nest = ([screen, ...inner]: string[], params: object | undefined, parent: string): object =>
  screen
    ? // A stack opens on its first screen, so that there is a way back.
      { screen, params: nest(inner, params, screen), initial: WITHOUT_FIRST_SCREEN.has(parent) }
    : { ...params };

const namesOnShow = (state?: NavigationState | PartialState<NavigationState>): string[] => {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...namesOnShow(route.state)] : [];
};

let home: NavigationState | undefined;

const controls: RouteControls = {
  openRoute: (path, params) => {
    const [name, ...inner] = path.split('/');
    NavigationService.dispatch(
      CommonActions.navigate(name, nest(inner, params, name), { pop: true }),
    );
  },
  shownRoutes: () => (NavigationService.isReady() ? namesOnShow(NavigationService.state()) : []),
  markHome: () => {
    home = NavigationService.state();
  },
  goHome: () => {
    if (home) NavigationService.reset(home);
  },
  routeNames: () => Object.keys(routes),
  linkableRoutes: () =>
    Object.keys(routes).filter(name => findRoute(name)?.mainOptions && isOpenToLinks(name)),
};

/** Lets a script in the page open any screen: `openRoute('launch/login')`. The address bar opens none. */
export const offerRoutes = () => Object.assign(window, controls);
