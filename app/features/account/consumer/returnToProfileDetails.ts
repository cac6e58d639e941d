import { goBackFrom, isOnShow } from '#/core/navigation/goBackFrom';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName } from '#/core/navigation/routeParams';

/**
 * Ends a change on the profile details, unless the consumer has gone elsewhere meanwhile. Takes its screens
 * from the top down: after a link the details aren't beneath them, and would open over the finished form.
 */
export const returnToProfileDetails = (...screens: RouteName[]) => {
  if (!isOnShow(...screens)) return;
  screens.forEach(screen => goBackFrom(screen));
  NavigationService.navigate('updateProfile');
};
