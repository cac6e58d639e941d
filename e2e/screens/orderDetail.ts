import type { Phone } from '../support/phone';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

const older = { flagSet: 'older' } as const;

const openMenu = async (phone: Phone) => {
  await openRoute(phone, 'orderMain', { orderId: 3921 });
  await phone.page.getByTestId('orderOptionsButtonNew').click();
};

export const screens: Screen[] = [
  {
    route: 'orderMain',
    consumer: 'jordan',
    params: { orderId: 3920 },
    see: ['Glow Counter', '3 Remaining', '-$10.00', 'View Installment Agreement'],
  },
  {
    route: 'orderMain',
    consumer: 'jordan',
    phone: older,
    params: { orderId: 3918 },
    see: ['Pixel Pantry', 'Purchase amount', '[£135 GBP @ 1.25]'],
  },
  {
    route: 'orderPpaWebview',
    consumer: 'jordan',
    params: { renderedHtml: '<h1>Agreement</h1>' },
    see: 'Purchase Agreement',
  },
  {
    route: 'orderOptionsBottomSheetNewV2',
    consumer: 'jordan',
    via: openMenu,
    see: 'Return this order',
  },
  {
    route: 'orderOptionsBottomSheetNew',
    consumer: 'jordan',
    phone: older,
    via: openMenu,
    see: 'Change payment method',
  },
  {
    route: 'loyaltyOrderDetailInfoBottomSheet',
    consumer: 'jordan',
    via: async phone => {
      await openRoute(phone, 'orderMain', { orderId: 3921 });
      await phone.page.getByText('Earn 40 points on this order.').click();
    },
    see: ['Nuvra Rewards', "You'll earn 10 for every on-time payment", '40'],
  },
];
