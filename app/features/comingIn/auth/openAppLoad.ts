import { navigateToMain, resetToAppLoad } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';

/** The guests' tree has neither the tabs of a consumer nor the PIN login, so the main one is entered first. */
export const openAppLoad = () => {
  const root = NavigationService.state();
  const isGuestTree = root?.routes[root.index].name === 'Guest';
  NavigationService.dispatch(isGuestTree ? navigateToMain() : resetToAppLoad());
};
