/*
 * Dispatches through NavigationService, so it needs no hook and works outside components.
 */
import { navigateToShop } from '../navigation/actions';
import { NavigationService } from '../navigation/NavigationService';

export const leaveToShop = () => NavigationService.dispatch(navigateToShop());
