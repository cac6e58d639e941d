import type { Screen } from '../support/screenTable';

const usd = (amount: string) => ({ amount, currency: 'USD' });

const order = {
  orderId: '1',
  orderAmount: usd('85.00'),
  merchantName: 'Stride Yard',
  orderSummary: { totalPromoDiscountAmount: usd('5.00') },
  paymentSchedules: ['2031-03-01', '2031-03-15', '2031-03-29', '2031-04-12'].map(dueDate => ({
    dueDate,
    paymentAmount: usd('20.00'),
  })),
};

const flags = { 'post-checkout-ads-instore': false };

export const screens: Screen[] = [
  {
    route: 'lumoraCardInStoreCheckout',
    consumer: 'till',
    flags,
    see: ['Today', /4242/, 'Payment Authorization'],
  },
  {
    route: 'lumoraCardPaymentSuccessModal',
    consumer: 'till',
    flags,
    params: { order, ppaDocId: '1' },
    see: ['$85.00', '$5 off promo has been applied to your order', 'installment agreement'],
  },
];
