import { headerConfig } from '#/core/navigation/headerConfig';
import { backLabel, type GetOptions, headerCard } from '#/core/navigation/presets';
import { mainRoute } from '#/core/navigation/route';
import { palette } from '#/core/styles/palette';

const greyHeader: GetOptions = props => ({
  ...headerCard(props),
  ...headerConfig({
    ...props,
    dynamicBackTitle: true,
    options: { backgroundColor: palette.gray96 },
  }),
  ...backLabel('orders.ordersManagement.title'),
});

export const orderListRoutes = {
  // Also the content of the orders tab, for consumers without the account tab
  ordersManagement: mainRoute(greyHeader, () =>
    import('./tab/OrdersTab').then(file => file.OrdersTab),
  ),
};
