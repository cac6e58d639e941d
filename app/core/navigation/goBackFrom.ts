import { StackActions } from '@react-navigation/native';

import { NavigationService } from './NavigationService';
import type { RouteName } from './routeParams';

export const isOnShow = (...names: RouteName[]) =>
  names.some(name => name === NavigationService.currentRoute()?.name);

/** For a flow that closes a screen once its answer is there: by then the consumer may have left it. */
export const goBackFrom = (...names: RouteName[]) => {
  if (isOnShow(...names)) NavigationService.goBack();
};

/** Closes this screen of the main stack alone: what was opened over it stays. */
export const closeFromUnder = (key?: string) => {
  if (!key) return;
  const target = NavigationService.state()?.routes[0]?.state?.key;
  NavigationService.dispatch({ ...StackActions.pop(), source: key, target });
};
