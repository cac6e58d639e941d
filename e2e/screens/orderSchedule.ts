import { byId } from '../support/orderPayments';
import type { Phone } from '../support/phone';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

const pressInOrder =
  (orderId: number, ...testIds: string[]) =>
  async (phone: Phone) => {
    await openRoute(phone, 'orderMain', { orderId });
    for (const testId of testIds) await byId(phone, testId).click();
  };

export const screens: Screen[] = [
  {
    route: 'PBIPaymentScheduleDetails',
    consumer: 'jordan',
    via: pressInOrder(3906, 'instalment-2'),
    see: ['Late fee applied', '$8.00', 'Payment 2 of 4'],
  },
  {
    route: 'PCLPaymentScheduleDetails',
    consumer: 'jordan',
    via: pressInOrder(3903, 'viewAllButton', 'instalment-3'),
    see: [/Total paid: \w+/, 'Payment 2 of 12'],
  },
  {
    route: 'selvoOrderBottomSheet',
    consumer: 'jordan',
    params: { orderAmount: '$86.00' },
    see: /\$86\.00 deposited back/,
  },
  {
    route: 'pushedOrderBottomSheet',
    consumer: 'jordan',
    params: { nextPaymentDate: '10 January 2027' },
    see: /now due on 10 January 2027/,
  },
  {
    route: 'orderAmountPendingBottomSheet',
    consumer: 'jordan',
    params: { storeName: 'Ivory Lane' },
    see: ['Order Amount Pending', /processed by Ivory Lane/],
  },
];
