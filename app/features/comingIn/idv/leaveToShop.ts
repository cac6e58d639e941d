import { navigateToShop } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';

export const leaveToShop = () => NavigationService.dispatch(navigateToShop());
