import { fireEvent, screen, userEvent } from '@testing-library/react-native';

import { anOrder, someSchedules } from '../../../../test/orderFixtures';
import { showOrder } from '../../../../test/orderScreen';
import { startApp } from '../../../../test/startApp';
import { initialState } from '../../../loyalty/reducer';
import * as loyalty from '../../../loyalty/selectors';
import * as routeTable from '../../../navigation/routeTable';
import { getOrderPaymentSchedules } from '../../actions';
import { OrderBanners } from '../v2/OrderBanners';

const AUTOPAY = 'POST lending/enable-autopay';

afterEach(() => jest.restoreAllMocks());

const withLoyalty = (status: { isEnrolled?: boolean; isFetching?: boolean }) => {
  jest.spyOn(routeTable, 'isUnbuilt').mockReturnValue(false);
  jest.spyOn(loyalty, 'getLoyaltyStatus').mockReturnValue({ ...initialState.status, ...status });
};

test('points, the money app and a return each open their sheet, in this order', async () => {
  const app = await startApp('jordan');
  withLoyalty({ isEnrolled: true });
  await app.send(getOrderPaymentSchedules(3921));
  const order = anOrder({ id: 3921, channel: 'MONEY', returningOrderInProgress: true });
  await app.show(<OrderBanners order={order} paymentSchedules={someSchedules({ paid: 25 }, {})} />);

  const opened = [];
  for (const banner of screen.getAllByRole('button')) {
    await userEvent.press(banner);
    opened.push([app.navigator.current(), app.navigator.params()]);
  }
  expect(opened).toEqual([
    ['loyaltyOrderDetailInfoBottomSheet', { maxPoints: '4', pointsPerOnTimePayment: '1' }],
    ['selvoOrderBottomSheet', { orderAmount: '$100.00' }],
    ['pushedOrderBottomSheet', { nextPaymentDate: expect.stringMatching(/15.* 2026/) }],
  ]);
});

test.each([
  { name: 'not enrolled', status: {}, id: 3921, text: 'Join Nuvra Rewards for free.' },
  { name: 'status loading', status: { isFetching: true }, id: 3921, text: undefined },
  { name: 'points of another order', status: {}, id: 3920, text: undefined },
])('$name, with a return and nothing left to pay: $text', async ({ status, id, text }) => {
  const app = await startApp('jordan');
  withLoyalty(status);
  await app.send(getOrderPaymentSchedules(3921));
  const order = anOrder({ id, returningOrderInProgress: true });
  await app.show(<OrderBanners order={order} paymentSchedules={someSchedules({ paid: 25 })} />);
  expect(screen.queryAllByRole('button')).toHaveLength(text ? 1 : 0);
  expect(screen.queryAllByText(text ?? /./)).toHaveLength(text ? 1 : 0);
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
  await showOrder(app, 'autopayOff');
  app.backEnd.fail(AUTOPAY, '500');
  fireEvent.press(screen.getByTestId('autopay-button'));
  await app.settle();
  expect(screen.getByText(app.getState().order.errorMessage!)).toBeOnTheScreen();
  expect(screen.getByText('Turn on Autopay', { includeHiddenElements: true })).toBeOnTheScreen();
});
