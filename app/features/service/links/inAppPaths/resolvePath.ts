import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName } from '#/core/navigation/routeParams';
import { getStore } from '#/core/state/storeHolder';
import { getAvailableTabs } from '#/features/account/consumer/tabSelectors';
import { readQuery } from '../addresses/query';
import { launchPaths, screenPaths, tabPaths } from './inAppPaths';

export interface ResolvedPath {
  /** From the stack of the tree on show down to the route. */
  names: RouteName[];
  params: Partial<Record<string, string>>;
}

const GUEST_SCREENS: (RouteName | undefined)[] = ['appLoad', 'debugFeatureFlags'];

const isGuestTree = () => {
  const state = NavigationService.state();
  return state?.routes[state.index]?.name === 'Guest';
};

const findNames = (path: string): RouteName[] | undefined => {
  const isGuest = isGuestTree();

  const tabNames = Object.hasOwn(tabPaths, path) ? tabPaths[path] : undefined;
  if (tabNames) {
    const tabs: string[] = getAvailableTabs(getStore().getState());
    if (tabNames.length && !tabs.includes(tabNames[0])) return undefined;
    return isGuest ? ['launch', 'tabRoot', ...tabNames] : ['tabRoot', ...tabNames];
  }

  const launchName = Object.hasOwn(launchPaths, path) ? launchPaths[path] : undefined;
  if (launchName) return ['launch', launchName];

  const screen = Object.hasOwn(screenPaths, path) ? screenPaths[path] : undefined;
  return screen && (!isGuest || GUEST_SCREENS.includes(screen)) ? [screen] : undefined;
};

/** The screen that an in-app path names, if the consumer has it at this moment. */
export const resolvePath = (address: string): ResolvedPath | undefined => {
  const [path, query] = address.split(/\?(.*)/s);
  const names = findNames(path.split('/').filter(Boolean).join('/'));
  return names && { names, params: readQuery(query) };
};
