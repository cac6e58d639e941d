import { profileCardNamed } from '../../navigation/presets';
import { unbuilt } from '../../navigation/route';

export const orderListRoutes = {
  // Also the content of the orders tab, for consumers without the account tab
  ordersManagement: unbuilt(profileCardNamed('orders.ordersManagement.title')),
};
