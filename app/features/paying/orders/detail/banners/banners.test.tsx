import { fireEvent, screen, userEvent } from '@testing-library/react-native';

import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getLoyaltyStatus } from '#/features/rewards/loyalty/actions';
import { anOrder, someSchedules } from '#/test/orderFixtures';
import { showOrder } from '#/test/orderScreen';
import { startApp } from '#/test/startApp';
import { getOrderPaymentSchedules } from '../../actions';
import { OrderBanners } from '../v2/OrderBanners';

const AUTOPAY = 'POST lending/enable-autopay';

test('points, the money app and a return each open their sheet, in this order', async () => {
  const app = await startApp('jordan');
  await app.send(getOrderPaymentSchedules(3921));
  const order = anOrder({ id: 3921, channel: 'MONEY', returningOrderInProgress: true });
  await app.show(<OrderBanners order={order} paymentSchedules={someSchedules({ paid: 25 }, {})} />);

  const opened = [];
  for (const banner of screen.getAllByRole('button')) {
    await userEvent.press(banner);
    opened.push([app.navigator.current(), app.navigator.params()]);
  }
  expect(opened).toEqual([
    ['loyaltyOrderDetailInfoBottomSheet', { maxPoints: '40', pointsPerOnTimePayment: '10' }],
    ['selvoOrderBottomSheet', { orderAmount: '$100.00' }],
    ['pushedOrderBottomSheet', { nextPaymentDate: expect.stringMatching(/15.* 2026/) }],
  ]);
});

test.each([
  { who: 'who has not joined', name: 'rewards', text: 'Join Nuvra Rewards for free.' },
  { who: 'who has not joined, on another order', name: 'rewards', isOther: true },
  { who: 'whose status is loading', name: 'rewards', isLoading: true },
  { who: 'who is held out', name: 'rewards-none' },
])('to somebody $who, with a return and nothing left to pay: $text', async row => {
  const app = await startApp(row.name);
  const id = seededOrderId(app.consumer, 'plain');
  await app.send(getOrderPaymentSchedules(id));
  if (row.isLoading) {
    app.backEnd.hold('GET loyalty-status-v2');
    await app.send(getLoyaltyStatus());
  }
  const order = anOrder({ id: row.isOther ? id - 1 : id, returningOrderInProgress: true });
  await app.show(<OrderBanners order={order} paymentSchedules={someSchedules({ paid: 25 })} />);
  expect(screen.queryAllByRole('button')).toHaveLength(row.text ? 1 : 0);
  expect(screen.queryAllByText(row.text ?? /./)).toHaveLength(row.text ? 1 : 0);
});

test('autopay is asked for once however often it is pressed, and its banner goes', async () => {
  const app = await startApp('jordan');
  await showOrder(app, 'autopayOff');
  const release = app.backEnd.hold(AUTOPAY);
  fireEvent.press(screen.getByTestId('autopay-button'));
  await app.settle();
  fireEvent.press(screen.getByTestId('autopay-button'));
  release();
  await app.settle();
  expect(app.backEnd.callsOf(AUTOPAY)).toHaveLength(1);
  expect(screen.queryByText('Turn on Autopay')).toBeNull();
  expect(screen.getByText('Payment Authorisation')).toBeOnTheScreen();
});

test('a refusal of autopay shows on the order, and the banner stays', async () => {
  const app = await startApp('jordan');
  const { id } = await showOrder(app, 'autopayOff');
  NavigationService.navigate('orderMain', { orderId: id });
  app.backEnd.fail(AUTOPAY, '500');
  fireEvent.press(screen.getByTestId('autopay-button'));
  await app.settle();
  expect(screen.getByText(app.getState().order.errorMessage!)).toBeOnTheScreen();
  expect(screen.getByText('Turn on Autopay', { includeHiddenElements: true })).toBeOnTheScreen();
});
