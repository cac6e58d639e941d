import { NavigationService } from './NavigationService';
import type { RouteName } from './routeParams';

export const isOnShow = (...names: RouteName[]) =>
  names.some(name => name === NavigationService.currentRoute()?.name);

/** For a flow that closes a screen once its answer is there: by then the consumer may have left it. */
export const goBackFrom = (...names: RouteName[]) => {
  if (isOnShow(...names)) NavigationService.goBack();
};
