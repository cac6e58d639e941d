/*
 * Checks how a dispute is shown and what follows when it is cancelled, accepted or rejected, in a
 * running app against a fake back end. Before each test the dispute is loaded and its screen is
 * opened on top of its order. The later tests run once for each of the three answers and hold,
 * delay or fail the route concerned, to see where the result is told and which state of the
 * dispute remains.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';

import { comment, disputesOf } from '#/backend/state/orders/disputes';
import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { NavigationService } from '#/core/navigation/NavigationService';
import { action } from '#/core/state/actions';
import { signOut } from '#/features/comingIn/auth/actions';
import { getOrderDisputeDetails, getOrderPaymentSchedules } from '#/features/paying/orders/actions';
import type { DisputeRecord } from '#/features/paying/orders/answers';
import { getOrderDisputeDetailState } from '#/features/paying/orders/selectors';
import { recordedCalls } from '#/platform/measuring/calls.web';
import type { Fault } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import { DisputeDetailsContainer } from './screens/DisputeDetailsContainer';

const PROCESS = 'POST disputes/*/process';
const COMMENT = 'POST disputes/*/comment';
const DETAILS = 'GET orders/*/dispute';

let app: RunningApp;
let orderId: number;
/**
 * Reads the store anew at each call, so after an answer it gives the updated dispute. It counts on
 * the details having been loaded.
 */
const dispute = () => getOrderDisputeDetailState(orderId)(app.getState())!;

/**
 * Lays the changes over the loaded dispute, for this drawing alone; the store keeps its own. The
 * wait is needed because the buttons are drawn only once the screen has settled.
 */
const show = async (changes: Partial<DisputeRecord>) => {
  await app.show(
    <DisputeDetailsContainer data={{ ...dispute(), ...changes }} merchantName="Tarrow" />,
  );
  await app.pass(100);
};

beforeEach(async () => {
  app = await startApp('jordan');
  orderId = seededOrderId(app.consumer, 'twoOnOneDay');
  // Must come before the navigation below, which reads the loaded dispute.
  await app.send(getOrderPaymentSchedules(orderId), getOrderDisputeDetails(orderId));
  NavigationService.navigate('orderMain', { orderId });
  NavigationService.navigate('disputeDetails', { data: dispute() });
});

test.each([
  ['CLOSE', 'PENDING_CONSUMER_RESPONSE', ['Close']],
  ['OPEN', 'PENDING_CONSUMER_RESPONSE', ['Accept', 'Reject']],
  ['OPEN', null, ['Cancel this dispute']],
])('a dispute that is %s and %s offers %p', async (status, intent, offered) => {
  await show({ status, intent });
  const all = ['Close', 'Accept', 'Reject', 'Cancel this dispute'];
  // The filter keeps the order of `all`, so the expected names have to be listed in that order
  // too.
  expect(all.filter(name => screen.queryByRole('button', { name }))).toEqual(offered);
});

// The comments get the ids 0, 1 and 2 from their places in the list. Of the attachments, one
// belongs to comment 0, two to comment 2 and one to comment 9, which isn't there, so that one must
// not appear.
test('each comment is signed and dated, and numbers its own attachments', async () => {
  const createdAt = '2024-03-07T14:05:00';
  await show({
    createdAt,
    comments: ['BUYER', 'ADMIN', 'MERCHANT'].map((identity, id) => ({
      id,
      identity,
      content: '',
      createdAt,
    })),
    attachments: [0, 2, 9, 2].map((commentId, id) => ({ id, commentId, evidenceLink: '' })),
  });
  expect(screen.getByText('03/07/2024')).toBeOnTheScreen();
  // The pattern needs at least one character, which leaves out the empty contents. Joining only
  // the string children keeps nested elements out of the text.
  const texts = screen.getAllByTestId('disputeComment').map(box =>
    within(box)
      .getAllByText(/./)
      .map(({ children }) => children.filter(child => typeof child === 'string').join('')),
  );
  expect(texts).toEqual([
    ['You', '03/07/2024 2:05pm', '📎 attachment 1'],
    ['Lumora', '03/07/2024 2:05pm'],
    ['Tarrow', '03/07/2024 2:05pm', '📎 attachment 1', '📎 attachment 2'],
  ]);
});

test('a second press on cancel sends nothing that could be refused', async () => {
  await show({ intent: null });
  // Holding the answer makes the second press fall while the first request is still under way.
  const release = app.backEnd.hold(PROCESS);
  for (let presses = 0; presses < 2; presses += 1) {
    fireEvent.press(screen.getByText('Cancel this dispute'));
    await app.settle();
  }
  release();
  await app.settle();
  expect(app.backEnd.callsOf(PROCESS)).toHaveLength(1);
  expect(app.navigator.params()).toMatchObject({ success: expect.anything() });
});

// Cancelling and accepting share a route, while a rejection goes out as a comment. The third value
// is the display state the dispute should have afterwards.
describe.each([
  ['CANCEL_DISPUTE_REQUEST', PROCESS, 'Cancelled'],
  ['ACCEPT_DISPUTE_REQUEST', PROCESS, 'Resolved'],
  ['REJECT_DISPUTE_REQUEST', COMMENT, 'Waiting for the merchant'],
] as const)('%s', (type, route, state) => {
  const answer = () => {
    const { id } = dispute();
    if (type !== 'REJECT_DISPUTE_REQUEST') return app.send(action(type, { id }));
    // A rejection is sent from its own screen, so the result has one more screen to replace.
    NavigationService.navigate('rejectReason', { id });
    return app.send(action(type, { id, text: 'No', photos: [] }));
  };

  // An answer that was lost after the back end had accepted the request must still be told as a
  // success.
  test.each<[boolean, Fault | undefined]>([
    [true, undefined],
    [false, '500'],
    [true, 'lost after accepted'],
  ])('puts its result in the dispute’s place (works: %s, %s)', async (works, fault) => {
    if (fault) app.backEnd.fail(route, fault);
    await answer();
    expect(app.navigator.stack().slice(-2)).toEqual(['orderMain', 'disputeResult']);
    // Object() turns missing params into an empty object, so they count as no success.
    expect(!!Object(app.navigator.params()).success).toBe(works);
  });

  test('that fails is told as failed, though the shop has written meanwhile', async () => {
    const [held] = disputesOf(app.consumer);
    app.backEnd.fail(route, 'no connection');
    // The dispute now differs from what the app last loaded, though the request never got through.
    // Such a change alone must not pass for success.
    held.comments.push(comment('MERCHANT', 'It is on its way.'));
    await answer();
    expect(app.navigator.current()).toBe('disputeResult');
    expect(app.navigator.params()).toEqual({ success: undefined });
  });

  test('says nothing to who has signed out', async () => {
    app.backEnd.hold(route);
    await answer();
    await app.send(signOut());
    await app.waitOut();
    expect(app.find('QUEUE_TOAST')).toBeUndefined();
    expect(recordedCalls('appAnalytics').map(({ details }) => details[0])).not.toContain(
      'request_failure',
    );
  });

  test('is not undone by a look at the dispute that was asked for before', async () => {
    // The details asked for before the answer arrive after it, still in their old state, and must
    // not overwrite the newer one.
    const arrive = app.backEnd.delay(DETAILS);
    await app.send(getOrderDisputeDetails(orderId));
    await answer();
    arrive();
    await app.settle();
    expect(dispute().consumerDisplayState).toBe(state);
  });

  test('is not told as the result of a dispute that was opened since', async () => {
    const release = app.backEnd.hold(route);
    await answer();
    // A different id stands for another dispute; the late result must leave its screen in place.
    NavigationService.navigate('disputeDetails', { data: { ...dispute(), id: 7 } });
    release();
    await app.settle();
    expect(app.navigator.current()).toBe('disputeDetails');
  });

  test('leaves the order open for who went back to it meanwhile, and brings it up to date', async () => {
    const release = app.backEnd.hold(route);
    await answer();
    NavigationService.navigate('orderMain', { orderId });
    release();
    await app.settle();
    expect(app.navigator.current()).toBe('orderMain');
    expect(dispute().consumerDisplayState).toBe(state);
    // With the result screen left out, the outcome is looked for among the dispatched actions
    // instead.
    expect(JSON.stringify(app.actions)).toContain('We have received your request.');
  });
});
