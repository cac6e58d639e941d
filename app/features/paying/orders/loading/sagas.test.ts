import { amplitudeClient } from '#/core/analytics/facade';
import { sumAmounts } from '#/core/i18n/cents';
import { navigateToRouteRoutine, resetTab } from '#/core/navigation/actions';
import { QUEUE_TOAST, REMOVE_TOAST, removeToast } from '#/core/sharedComponents/toast/actions';
import { type Answer, EVERY_FAULT, refuse, reply } from '#/test/fakeBackEnd';
import { startApp } from '#/test/startApp';
import * as actions from '../actions';
import { activeOrdersSelector, completedOrdersSelector } from '../selectors';

const LIST = 'GET consumers/orders';
const OWING = 'GET payment-schedules/owing';

test('a second press on the tab loads the orders, and what is owed agrees everywhere', async () => {
  const app = await startApp('camille');
  await app.send(resetTab('ordersManagement'));
  const { totalOwed, owingPaymentSchedules, overdue } = app.getState().order;
  const total = Number(totalOwed?.amount);
  expect(overdue).toBe(true);
  expect(
    sumAmounts(Object.values(owingPaymentSchedules).map(({ summary }) => summary.owed.amount)),
  ).toBe(total);
  expect(
    sumAmounts(
      activeOrdersSelector(app.getState()).map(({ orderSummary }) => orderSummary!.owed.amount),
    ),
  ).toBe(total);
});

test.each(EVERY_FAULT)('%s: a failed first page ends the preload', async fault => {
  const app = await startApp('jordan');
  app.backEnd.fail(LIST, fault);
  await app.send(actions.preloadOrders());
  await app.waitOut();
  expect(app.backEnd.callsOf(OWING)).toHaveLength(0);
  expect(app.getState().order).toMatchObject({
    isFetching: false,
    errorMessage: "Sorry, we couldn't process your request",
  });
});

test.each([
  ['after a first page', actions.listOrdersWithApiFilter(false, 'COMPLETED')],
  ['after the preload alone', actions.preloadOrders()],
])('another list and an old order hide none of the history %s', async (_name, start) => {
  const app = await startApp('jordan');
  await app.send(start);
  await app.send(actions.listOrdersWithApiFilter(false, 'ACTIVE'));
  await app.send(actions.getOrder(3002));
  for (let page = 0; page < 7; page++)
    await app.send(actions.listOrdersWithApiFilter(true, 'COMPLETED'));
  expect(completedOrdersSelector(app.getState())).toHaveLength(30);
  expect(app.getState().order.isFetchingEnabled).toBe(false);
});

test('a consumer in hardship is told so until they leave the screen', async () => {
  const app = await startApp('hardship', { flags: { 'otb-limit-transparency': true } });
  await app.send(actions.preloadOrders());
  const { message } = app.find(QUEUE_TOAST)!;
  expect(message.content).toMatch(/^Your account is currently restricted/);
  await app.send(removeToast('another'));
  await app.send(navigateToRouteRoutine.trigger({ route: 'orderMain' }));
  expect(app.actions).toContainEqual({ type: REMOVE_TOAST, id: message.id });
});

test.each([
  ['hardship', false],
  ['jordan', true],
])('%s is told nothing with the limit on show: %s', async (name, isOn) => {
  const app = await startApp(name, { flags: { 'otb-limit-transparency': isOn } });
  await app.send(actions.preloadOrders());
  expect(app.find(QUEUE_TOAST)).toBeUndefined();
});

test.each<[string, Answer]>([
  ['fails', refuse(500, 'internal_error')],
  ['is missing', reply(204)],
  ['is empty', { renderedHtml: '' }],
])('a document that %s says so', async (_, answer) => {
  const app = await startApp('jordan');
  app.backEnd.answers['GET consumers/ppa/*'] = answer;
  await app.send(actions.getRenderedPpa('a'));
  expect(app.find(QUEUE_TOAST)?.message.type).toBe('FAILURE');
});

test('a hint that was dismissed stays away', async () => {
  const app = await startApp('jordan', { flags: { 'options-change-payment-date': true } });
  const hints = async () => {
    await app.send(actions.preloadOrders(), actions.getShouldShowOrderInfoTip());
    const { showSliderWiggle, showOrderInfotip, showPaymentRescheduleTooltip } =
      app.getState().order;
    return [showSliderWiggle, showOrderInfotip, showPaymentRescheduleTooltip];
  };
  expect(await hints()).toEqual([true, true, true]);
  await app.send(
    actions.hideSliderWiggle(),
    actions.hideOrderInfoTip(),
    actions.hidePaymentRescheduletooltip(),
  );
  expect(await hints()).toEqual([false, false, false]);
});

test('only a change of the summary page is an event', async () => {
  const app = await startApp('jordan');
  const logEvent = jest.spyOn(amplitudeClient, 'logEvent');
  await app.send(actions.getOrderPagePreference());
  await app.send(actions.setOrderPagePreference(1));
  await app.send(actions.getOrderPagePreference());
  expect(app.getState().order.paymentsPagePreference).toBe(1);
  expect(logEvent.mock.calls).toEqual([['Orders - 15/30/60 breakdown - toggled - V2']]);
});
