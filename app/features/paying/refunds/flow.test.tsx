/*
 * Runs the refund flow against a fake back end, from actions and sagas through to the rendered
 * screens. Most cases take their refunds from `start`, send actions or press buttons, and then
 * check the screen, the navigation stack, the store or the back end's own records. Holding or
 * failing a request lets a case fix the order in which answers arrive.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { findOrder, orderOwed } from '#/backend/state/orders/orders';
import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { sumAmounts, toCents } from '#/core/i18n/cents';
import { notificationActions } from '#/features/account/notices/pushTypes';
import { preloadOrders } from '#/features/paying/orders/actions';
import { getOrderPaymentSchedulesState } from '#/features/paying/orders/selectors';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { startApp } from '#/test/startApp';
import {
  finaliseOrphanedOrder,
  getOrphanedOrders,
  navigateToOrphanedOrders,
  navigateToOrphanedRefund,
  navigateToOrphanedResult,
} from './actions';
import { RefundsOrphanOrder } from './screens/RefundsOrphanOrder';
import { RefundsOrphanRefund } from './screens/RefundsOrphanRefund';
import { RefundsOrphanResult } from './screens/RefundsOrphanResult';
import { getOrphanedRefunds } from './selectors';

/**
 * Names the call by method and path, the form in which the fake back end holds, fails and counts
 * requests.
 */
const MATCH = 'POST consumers/orphan-refunds';
/**
 * Part of the text of `RequestFailed`, which a failed look-up and a failed match share.
 */
const FAILED = /unable to complete this request/;

const start = async () => {
  const app = await startApp('refund');
  // Relies on the order of the seeded refunds. The names tell what a look-up gives for each:
  // several candidates, one, none, or a failure.
  const [several, one, none, broken] = getOrphanedRefunds(app.getState());
  const orderId = seededOrderId(app.consumer, 'inStore');
  return { app, several, one, none, broken, orderId };
};

test('a double tap matches once, and the result takes the place of both choices', async () => {
  const { app, one, orderId } = await start();
  const owedBefore = orderOwed(findOrder(app.consumer, orderId));
  // Puts both choice screens on the stack, so the last check on the stack can show that the result
  // replaced them.
  await app.send(navigateToOrphanedRefund(), navigateToOrphanedOrders(one));
  await app.show(<RefundsOrphanOrder refund={one} />);
  await app.settle();

  // Keeps the first match unanswered while the second press lands; otherwise the request could be
  // over before it.
  const release = app.backEnd.hold(MATCH);
  await userEvent.press(screen.getByText('Submit'));
  await userEvent.press(screen.getByText('Submit'));
  release();
  await app.settle();

  expect(app.backEnd.callsOf(MATCH)).toHaveLength(1);
  // Amounts are in cents: an order owing 5000 would owe 3701 after this match.
  expect(orderOwed(findOrder(app.consumer, orderId))).toBe(owedBefore - 1299);
  expect(app.navigator.stack()).toEqual(['tabRoot', 'refundsOrphanResult']);
  expect(getOrphanedRefunds(app.getState())).not.toContainEqual(one);
});

test('a single refund skips the choice, and the result leaves only its one screen', async () => {
  // This consumer holds one refund, so the push message leads past the refund picker.
  const app = await startApp('remboursement');
  await app.send({ type: notificationActions.REFUND_PENDING });
  expect(app.navigator.stack()).toEqual(['tabRoot', 'refundsOrphanOrder']);
  // Sent without a match, since this case looks at the stack and not at what the result says.
  await app.send(navigateToOrphanedResult('A shop'));
  expect(app.navigator.stack()).toEqual(['tabRoot', 'refundsOrphanResult']);
});

test.each([
  ['several', 'Select order being refunded', true],
  ['none', /unable to locate an order/, false],
  ['broken', FAILED, false],
] as const)('%s: the refund before leaves no order to submit', async (name, text, hasButton) => {
  const { app, one, ...refunds } = await start();
  // Leaves a single candidate in the store. If the next refund's screen took it for its own, it
  // would be selected at once and could be submitted.
  await app.send(getOrphanedOrders(one.id));
  await app.show(<RefundsOrphanOrder refund={refunds[name]} />);
  await app.settle();
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByTestId('selectedOrder')).toBeNull();
  // With several candidates the button is there though nothing is selected yet; without candidates
  // it isn't drawn at all.
  expect(!!screen.queryByText('Submit')).toBe(hasButton);
});

test("a late answer for the refund before doesn't replace this one's orders", async () => {
  const { app, one, none } = await start();
  // Holds back the first look-up, so that its answer comes after the one for `none`.
  const release = app.backEnd.hold(`GET orphan-refunds/${one.id}/orders`);
  await app.send(getOrphanedOrders(one.id));
  await app.show(<RefundsOrphanOrder refund={none} />);
  await app.settle();
  release();
  await app.settle();
  expect(screen.getByText(/unable to locate an order/)).toBeOnTheScreen();
});

// Goes through each kind of failure the fake back end knows.
test.each(EVERY_FAULT)(
  '%s: the match is told as it really ended, and the list stays true',
  async fault => {
    const { app, one, orderId } = await start();
    app.backEnd.fail(MATCH, fault);
    await app.send(finaliseOrphanedOrder(orderId, one.id));
    await app.show(<RefundsOrphanResult orderName="A shop" />);
    await app.waitOut();
    // In this one case the back end made the match and the answer went missing, so success is the
    // true outcome.
    const isMatched = fault === 'lost after accepted';
    expect(screen.getByText(isMatched ? "You're all set!" : FAILED)).toBeOnTheScreen();
    // A match must not be sent again after a failure, as the first one may have been carried out.
    expect(app.backEnd.callsOf(MATCH)).toHaveLength(1);
    // Four refunds are seeded; a match that went through leaves three.
    expect(getOrphanedRefunds(app.getState())).toHaveLength(isMatched ? 3 : 4);
  },
);

test('a match is told as made, whatever else failed', async () => {
  const { app, one, broken, orderId } = await start();
  // The failed look-up sets the slice's `error` mark, which must not colour the outcome of the
  // match.
  await app.send(getOrphanedOrders(broken.id), finaliseOrphanedOrder(orderId, one.id));
  await app.show(<RefundsOrphanResult orderName="A shop" />);
  await app.pass(100);
  expect(screen.getByText("You're all set!")).toBeOnTheScreen();
});

test('a match lowers what the lists offer to pay, also when its answer is lost', async () => {
  const { app, one, orderId } = await start();
  await app.send(preloadOrders());
  // Reads three figures that must fall together: the total owed, the order's own debt and the sum
  // of its instalments, each in cents.
  const owed = () => {
    const { totalOwed, items } = app.getState().order;
    const instalments = getOrderPaymentSchedulesState(orderId)(app.getState()).paymentSchedules;
    return [
      totalOwed!.amount,
      items[orderId].orderSummary!.owed.amount,
      sumAmounts(instalments.map(({ summary }) => summary.payable.amount)),
    ].map(toCents);
  };
  const before = owed();
  app.backEnd.fail(MATCH, 'lost after accepted');
  await app.send(finaliseOrphanedOrder(orderId, one.id));
  await app.waitOut();
  // Each of the three must drop by the same 1299 cents, even though the app never got the answer
  // to its match.
  expect(owed()).toEqual(before.map(cents => cents - 1299));
});

test('a refused match is not told as made because the one before was', async () => {
  const { app, one, none, orderId } = await start();
  // The first match succeeds and leaves `finalised` true in the slice, so a result screen that
  // read that mark would wrongly report success for the second.
  await app.send(finaliseOrphanedOrder(orderId, one.id));
  await app.send(finaliseOrphanedOrder(orderId, none.id));
  await app.show(<RefundsOrphanResult orderName="A shop" />);
  await app.pass(100);
  expect(screen.getByText(FAILED)).toBeOnTheScreen();
});

test('with the feature off, a push message ends on an empty picker and not on a spinner', async () => {
  const app = await startApp('refund', { flags: { 'orphaned-refunds': false } });
  await app.send({ type: notificationActions.REFUND_PENDING });
  await app.show(<RefundsOrphanRefund />);
  // With the flag off no list is fetched, and an empty list leads to the picker rather than to the
  // orders.
  expect(app.navigator.current()).toBe('refundsOrphanRefund');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
});
