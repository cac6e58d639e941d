import { payUpcoming } from '../support/orderPayments';
import type { Phone } from '../support/phone';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

const openPlan = (orderId: number) => async (phone: Phone) => {
  await openRoute(phone, 'ordersManagement');
  await phone.settle();
  await openRoute(phone, 'orderInstallmentConsumerLendingPayment', { orderId });
};

const confirmBalance = (orderId: number) => async (phone: Phone) => {
  await openPlan(orderId)(phone);
  await phone.page.getByTestId('remainingBalance').click();
  await phone.page.getByTestId('confirmAmountButton').click();
};

export const screens: Screen[] = [
  {
    route: 'orderPaymentMain',
    consumer: 'jordan',
    via: phone => payUpcoming(phone, 391002),
    see: ['$33.00', '2nd payment', 'Submit payment'],
  },
  {
    route: 'orderInstallmentConsumerLendingPayment',
    consumer: 'jordan',
    via: openPlan(3903),
    see: ['Pay remaining balance', /^Confirm amount \$[1-9]/],
  },
  {
    route: 'orderConsumerLendingPayment',
    consumer: 'jordan',
    via: confirmBalance(3903),
    see: [/^\$[1-9]\d\d\.\d\d$/, 'Payment total'],
  },
  {
    route: 'orderInstallmentConsumerLendingPayment',
    consumer: 'late',
    via: openPlan(21899),
    see: /^Pay the remaining \$[1-9]/,
  },
  {
    route: 'orderPaymentMain',
    consumer: 'camille',
    phone: { small: true },
    via: phone => payUpcoming(phone, 691002),
    see: [/^41,33\s€$/, /^2e paiement$/],
  },
];
