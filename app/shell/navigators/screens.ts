import type { GetScreen } from '#/core/navigation/lazyScreen';
import type { ScreenName } from '#/core/navigation/routeParams';
import { routes } from './routes';

export const getScreen = (name: ScreenName): GetScreen => routes[name].getComponent;

export const preloadScreens = (...names: ScreenName[]) => {
  for (const name of names) void getScreen(name).preload?.();
};
