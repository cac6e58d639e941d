/*
 * Rows for reporting a problem with an order, following a dispute and returning goods. One helper
 * makes rows that open by route with a ready order, another makes rows that go through the order's
 * menu, and a few rows spell out their own steps.
 */
import { chooseFromMenu, openDispute, openOrder, pick, press } from '../support/disputes';
import type { Screen } from '../support/screenTable';

/**
 * Used both as the order's amount and as the amount after refunds, so nothing counts as refunded;
 * 120 is shown as '$120.00 USD'.
 */
const money = { amount: 120, currency: 'USD' };
const order = {
  id: 3921,
  channel: 'ONLINE',
  orderDate: '2026-03-05T14:00:00',
  orderAmount: money,
  orderSummary: { orderAmountAfterRefund: money },
  merchantInfo: { name: 'Fern & Thread' },
};

/**
 * Hands over the order above unless told otherwise. A screen that is to open without it gets an
 * empty object, since leaving params out brings the order back.
 */
const row = (route: string, see: Screen['see'], params: object = { order }): Screen => ({
  route,
  consumer: 'jordan',
  params,
  see,
});

/**
 * The reason is the same in each of these rows, so it is the order id that leads to the route:
 * 3913 to the choice of a reason, 3903 to the merchant's contact.
 */
const fromMenu = (route: string, see: Screen['see'], orderId: number): Screen => ({
  route,
  consumer: 'jordan',
  via: phone => chooseFromMenu(phone, orderId, 'goodsNotReceived'),
  see,
});

export const screens: Screen[] = [
  fromMenu('selectReason', 'Items were out of stock', 3913),
  fromMenu('merchantContact', 'Yes, continue to report', 3903),
  fromMenu('reportResult', /contact Harbour Tailors directly/, 3901),
  fromMenu('reportResult', /have your order number ready/, 3918),
  row('nonReceiptReason', 'Delay with delivery'),
  row('chooseAmount', /\$120\.00 USD/),
  row('uploadContainer', 'Choose photo'),
  row('describeProblem', 'Privacy Policy'),
  row('reportFailure', 'visit our Help Center', { orderId: 3921 }),
  {
    route: 'disputeDetails',
    consumer: 'jordan',
    // The dispute is opened from its order's screen, so the order has to come first.
    via: phone => openOrder(phone, 3902).then(() => openDispute(phone)),
    see: ['Dispute closed', 'Stride Yard'],
  },
  row('rejectReason', 'Tell us why you reject this dispute', { id: 39_110 }),
  row('disputeResult', /unable to process your request/, {}),
  row('returnOrder', 'ONLINE # 3921'),
  row('returnByMail', 'Submit return details'),
  row('returnDetails', /March 05, 2026/),
  row('returnMoneyOrder', 'read about refunds and returns', {}),
  {
    route: 'returnResult',
    consumer: 'jordan',
    // An order that is paid off stays as it is.
    via: async phone => {
      await openOrder(phone, 3906);
      await phone.page.getByTestId('returnOrderButton').click();
      // The second button belongs to the screen that the first one opens, so the presses run one
      // after another.
      for (const name of ['Returning by mail', 'Submit return details']) await press(phone, name);
      await pick(phone, /Have you sent/, 1);
      await pick(phone, /Why are you returning/, 3);
      await press(phone, 'Submit');
    },
    see: 'This order is already paid off.',
  },
];
