import { fireEvent, screen } from '@testing-library/react-native';

import { type OrderKind, seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { anOrder } from '#/test/orderFixtures';
import { startApp } from '#/test/startApp';
import { getOrderPaymentSchedules, setCurrentOrder } from '../../actions';
import { getNextPayment, getOrderOptionsList } from './getOrderOptionsList';
import { OrderOptionsBottomSheetNew } from './OrderOptionsBottomSheetNew';
import { runOption } from './runOption';
import type { MenuProps } from './useOrderMenu';

const openOrder = async (kind: OrderKind, { on = true, forPlans = true } = {}) => {
  const app = await startApp('jordan', {
    flags: {
      'options-change-payment-date': on,
      'report-problem-button': on,
      'report-problem-consumer-lending': forPlans,
      'return-order-for-consumer-lending-enabled': forPlans,
    },
  });
  await app.send(getOrderPaymentSchedules(seededOrderId(app.consumer, kind)));
  return app;
};

test.each<[OrderKind, object, string, string]>([
  ['plain', {}, 'changeMethod changeDate return report', 'changeDate return report support'],
  ['plain', { on: false }, 'changeMethod return', 'return support'],
  ['paidOff', {}, 'report', 'report support'],
  ['paidOff', { on: false }, '', 'support'],
  ['deferred', {}, 'changeMethod report', 'report support'],
  ['moneyApp', {}, 'changeMethod changeDate', 'changeDate support'],
  [
    'monthlyPlan',
    {},
    'changeMethod monthlyPlanNotice return report',
    'changeDate return report support',
  ],
  [
    'monthlyPlan',
    { forPlans: false },
    'changeMethod monthlyPlanNotice',
    'changeDate report support',
  ],
])('%s with %j offers "%s", and with icons "%s"', async (kind, flags, text, icon) => {
  const state = (await openOrder(kind, flags)).getState();
  expect(getOrderOptionsList(state, 'text').join(' ')).toBe(text);
  expect(getOrderOptionsList(state, 'icon').join(' ')).toBe(icon);
});

test('the menu is that of the order on show, whatever answers late or not at all', async () => {
  const app = await openOrder('paidOff');
  const [first, second] = [
    seededOrderId(app.consumer, 'overdue'),
    seededOrderId(app.consumer, 'plain'),
  ];
  const release = app.backEnd.hold(`GET orders/${first}/payment-schedules`);
  await app.send(getOrderPaymentSchedules(first));
  await app.send(getOrderPaymentSchedules(String(second)));
  release();
  await app.settle();
  expect(getNextPayment(app.getState())?.orderId).toBe(second);

  app.backEnd.fail('GET orders/*/payment-schedules', '500');
  await app.send(getOrderPaymentSchedules(second));
  expect(getNextPayment(app.getState())?.orderId).toBe(second);
  expect(getOrderOptionsList(app.getState(), 'text')).toContain('changeDate');
});

test.each([
  ['SUP', 'selectReason', {}],
  ['ALIBABA', 'reportResult', { orderId: '1001', isAlibaba: true }],
  ['CUSTOM_DECLINE', 'reportResult', { orderId: '1001', isCustomDecline: true }],
  [undefined, 'merchantContact', {}],
])('a report of the kind %s starts at %s', async (disputeFlowType, route, params) => {
  const app = await startApp('jordan');
  const dispatch = jest.fn();
  runOption('report', { order: anOrder({ disputeFlowType }), dispatch });
  expect(app.navigator.current()).toBe(route);
  expect(app.navigator.params()).toMatchObject(params);
  expect(dispatch).toHaveBeenCalledTimes(disputeFlowType ? 0 : 1);
});

test('a double tap goes back once and acts once, on the order of the press', async () => {
  const app = await openOrder('plain');
  NavigationService.navigate('orderMain', { orderId: 3921 });
  NavigationService.navigate('orderOptionsBottomSheetNew');
  const navigation = { isFocused: () => true, goBack: NavigationService.goBack };
  await app.show(<OrderOptionsBottomSheetNew navigation={navigation as MenuProps['navigation']} />);
  const logEvent = jest.spyOn(amplitudeClient, 'logEvent');

  fireEvent.press(screen.getByText('Change payment method'));
  fireEvent.press(screen.getByText('Return order'));
  await app.send(setCurrentOrder(null));
  await app.pass(1000);

  expect(app.navigator.stack()).toEqual(['tabRoot', 'orderMain', 'orderChangePaymentMethod']);
  expect(app.navigator.params()).toEqual({ backTitle: 'ONLINE # 3921', orderNumber: 3921 });
  expect(logEvent.mock.calls).toEqual([['Order - Change Payment Method']]);
});
