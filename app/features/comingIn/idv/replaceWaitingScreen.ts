import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName, RouteParams } from '#/core/navigation/routeParams';
import { getRouteInfoForGoBackFrom } from '#/core/navigation/routeState';

/** A link or a message may have opened something over the waiting screen, or closed it. */
export const replaceWaitingScreen = <Name extends RouteName>(
  name: Name,
  params: RouteParams[Name],
) => {
  const { source, target } = getRouteInfoForGoBackFrom('idvResult', NavigationService.state());
  if (source) NavigationService.replace(name, params, source, target);
};
