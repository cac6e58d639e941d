import type { Screen } from '../support/screenTable';

const refund = {
  id: 70_398,
  schemeMerchantName: 'BLUE DOOR BOOKS',
  refundAmount: { amount: '12.99', currency: 'USD' },
  refundDate: '2026-03-01',
};

export const screens: Screen[] = [
  { route: 'refundsOrphanRefund', consumer: 'refund', see: 'Select refund request' },
  {
    route: 'refundsOrphanOrder',
    consumer: 'refund',
    params: { refund },
    see: ['Date requested: 01 March 2026', 'Blue Door Books - $64.37'],
  },
  {
    route: 'refundsOrphanResult',
    consumer: 'refund',
    params: { orderName: refund.schemeMerchantName },
    see: 'Please try again at a later time.',
  },
];
