import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName, RouteParams } from '#/core/navigation/routeParams';

/** A link or a message may have opened something over the waiting screen, or closed it. */
export const replaceWaitingScreen = <Name extends RouteName>(
  name: Name,
  params: RouteParams[Name],
) => {
  const { key, routes } = NavigationService.mainStack() ?? {};
  const waiting = routes?.find(route => route.name === 'idvResult');
  if (waiting) NavigationService.replace(name, params, waiting.key, key);
};
