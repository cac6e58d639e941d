import { findTrace } from '#/backend/state/paying/traces';
import { GO_BACK } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { action } from '#/core/state/actions';
import { SIGN_OUT_SUCCESS, signOut } from '#/features/comingIn/auth/actions';
import {
  COMPLETE_CARD_ADD_SCAN_DONE,
  paymentAddCard,
  THREEDS_INIT_REQUEST_FAILURE,
  THREEDS_USER_CANCEL,
} from '#/features/paying/cards/actions';
import { getShowFailureModal } from '#/features/paying/cards/selectors';
import type { CardParams } from '#/features/paying/cards/types';
import { presentPaymentSheet } from '#/platform/paying/paymentSheet.web';
import { refuse, reply } from '#/test/fakeBackEnd';
import {
  CARDS,
  DEFAULT_ERROR,
  eventsNamed,
  newCard,
  type OpenOrder,
  openOrder,
  TINDLE,
  WALLET,
} from '#/test/orderPayments';
import {
  closeOrderErrorModal,
  doOrderBankAccountPaymentFlow,
  getOrderPaymentSchedules,
  listOwingPaymentSchedules,
  ORDER_CARD_PAYMENT_FLOW_REQUESTED,
  ORDER_PAYMENT_FLOW_FAILURE,
} from '../../actions';
import type { CardSideChoice } from '../../paymentTypes';

jest.mock('#/platform/paying/paymentSheet.web');

const OTHER_ORDER = 3910;
const CONFIRM = 'POST /confirm';
const INVALID = 'Invalid payment method';
const PAID = 'Your payment was successfully made!';
const earned = (points: number) =>
  expect.stringMatching(`^You've made a payment—and earned ${points} rewards points!`);

const open = (options?: Parameters<typeof openOrder>[2]) =>
  openOrder('plain', 'orderPaymentMain', options);

const payment = (app: OpenOrder, choice: CardSideChoice, amount = 10, order = app.order.id) =>
  action(ORDER_CARD_PAYMENT_FLOW_REQUESTED, {
    ...choice,
    paymentType: 'PARTIAL',
    paymentSchedule: { amount, currency: 'USD' },
    order,
  });

const pathsOf = (app: OpenOrder) =>
  app.backEnd.calls
    .filter(({ method }) => method === 'POST')
    .map(({ path }) => path.split('/').at(-1));

test('paying an order off brings confetti, the event, and the limit half a minute later', async () => {
  const app = await open();
  await app.send(payment(app, app.savedCard(), app.owedAtFirst / 100));
  expect(app.toasts()).toMatchObject([{ content: earned(30), showConfetti: true }]);
  expect(eventsNamed('Order Pay Instalment')).toEqual([
    { paymentMethod: 'CREDIT_CARD', status: 'Success', paymentType: 'PBI', type: 'CUSTOM' },
  ]);

  await app.pass(30_000);
  expect(app.backEnd.callsOf('GET consumers/limit')).toHaveLength(0);
  await app.pass(1000);
  expect(app.backEnd.callsOf('GET consumers/limit')).toHaveLength(1);
});

test('the next payment need not wait for the limit of the last', async () => {
  const app = await open();
  await app.send(payment(app, app.savedCard()));
  await app.send(payment(app, app.savedCard(), 5));
  expect([app.charged(), app.isPosting()]).toEqual([1500, false]);
  expect(app.toasts()[0].showConfetti).toBe(false);
});

test('a bank payment that is asked for while a card pays is not made', async () => {
  const app = await open();
  const byBank = doOrderBankAccountPaymentFlow(
    'PARTIAL',
    { amount: 10, currency: 'USD' },
    app.order.id,
    '$10.00',
    501,
  );
  await app.send(payment(app, app.savedCard()), byBank);
  expect([app.charged(), app.isPosting()]).toEqual([1000, false]);
});

test.each([
  ['a saved card', undefined, true, ['init', 'tokenise', 'confirm']],
  [
    'a new card without the flag',
    newCard(CARDS.challenged),
    false,
    ['init', 'tokenise', 'confirm'],
  ],
  [
    'a new card whose bank asks nothing',
    newCard(CARDS.plain),
    true,
    ['init', 'tokenise', 'initiate', 'confirm'],
  ],
  ['Tindle Pay', TINDLE, true, ['init', 'confirm']],
])('the calls of %s', async (_name, choice, has3DS, paths) => {
  const app = await open({ flags: { '3DS-enabled': has3DS } });
  await app.send(payment(app, choice ?? app.savedCard()));
  expect(pathsOf(app)).toEqual(paths);
  expect(app.charged()).toBe(1000);
});

test('the card number reaches the vault alone, and the history names what paid', async () => {
  const app = await open();
  await app.send(payment(app, newCard(CARDS.plain)));
  const told = app.backEnd.calls.filter(({ body }) =>
    JSON.stringify(body ?? '').includes(CARDS.plain),
  );
  expect(told.map(({ path }) => path)).toEqual(['/card-vault/tokenise']);

  await app.send(payment(app, TINDLE));
  expect(app.backEnd.callsOf(CONFIRM)[1].body).toMatchObject({
    paymentMethodId: 'tindle-3',
    paymentMethodType: 'TINDLE_PAY',
    usedOCR: false,
  });
  expect(app.books.instalments[1].events.map(({ paidWith }) => paidWith)).toMatchObject([
    { truncatedNumber: '1111' },
    { method: 'TINDLE_PAY' },
  ]);
});

test.each([
  ['a mistyped number', CARDS.mistyped, INVALID, 0],
  ['a card that the vault refuses', CARDS.refused, DEFAULT_ERROR, 0],
  ['a card that the service refuses', CARDS.refusedLater, INVALID, 1],
])('%s pays nothing', async (_name, number, text, confirms) => {
  const app = await open();
  await app.send(payment(app, newCard(number)));
  expect([app.modal(), app.charged(), app.isPosting()]).toEqual([text, 0, false]);
  expect(app.backEnd.callsOf(CONFIRM)).toHaveLength(confirms);
  expect(eventsNamed('Order Pay Instalment')).toEqual([
    { paymentMethod: 'CREDIT_CARD', status: 'Failure', type: 'CUSTOM' },
  ]);
});

test.each([
  [
    'POST /init',
    refuse(412, 'no_outstanding_payments'),
    'The order has no outstanding payments remaining.',
  ],
  ['POST /init', { url: '', traceId: 'a' }, DEFAULT_ERROR],
  [CONFIRM, refuse(429, 'too_many_requests'), 'Too many requests, please try again in a minute'],
  [CONFIRM, reply(200, '<html>Join our Wi-Fi</html>'), DEFAULT_ERROR],
])('%s answered by %j', async (route, answer, text) => {
  const app = await open();
  app.backEnd.answers[route] = answer;
  await app.send(payment(app, app.savedCard()));
  expect([app.modal(), app.toasts()]).toEqual([text, []]);
});

test.each([0, NaN])('an amount of %d is not started', async amount => {
  const app = await open();
  await app.send(payment(app, app.savedCard(), amount));
  expect([pathsOf(app), app.modal()]).toEqual([[], DEFAULT_ERROR]);
});

test('a confirmation without content is a payment, also when nothing can be loaded afterwards', async () => {
  const app = await open();
  app.backEnd.answers[CONFIRM] = reply(204);
  app.backEnd.fail('GET payment-schedules', '500');
  await app.send(payment(app, app.savedCard()));
  expect(app.toasts()).toMatchObject([{ content: PAID }]);
  expect([app.modal(), app.navigator.current()]).toEqual([undefined, 'orderMain']);
});

test.each<[string, (app: OpenOrder) => void | Promise<void>]>([
  [
    'neither the answer nor the order arrives',
    ({ backEnd }) => {
      backEnd.fail('GET payment-schedules', 'no connection');
      backEnd.fail('GET owing', 'no answer');
    },
  ],
  [
    'the answer is lost and an older bank payment has come back',
    async ({ books, order, send }) => {
      const [first] = books.instalments;
      first.pending = 5000;
      await send(getOrderPaymentSchedules(order.id));
      first.pending = 0;
    },
  ],
  [
    'the answer is lost and the order comes without its totals',
    async ({ backEnd, order, send }) => {
      const orders = [{ ...order, orderSummary: null }];
      backEnd.answers['GET payment-schedules'] = { orders, paymentSchedules: [] };
      backEnd.answers['GET owing'] = {};
      backEnd.answers['GET consumers/orders'] = [];
      await send(getOrderPaymentSchedules(order.id));
    },
  ],
])('when %s, the payment is not offered again', async (_name, prepare) => {
  const app = await open();
  await prepare(app);
  app.backEnd.fail(CONFIRM, 'lost after accepted');
  await app.send(payment(app, app.savedCard()));
  await app.waitOut();
  expect(app.modal()).toBe(DEFAULT_ERROR);
  await app.send(closeOrderErrorModal());
  expect(app.navigator.current()).toBe('orderMain');
});

test('nor is it offered again when a load of orders takes the modal away', async () => {
  const app = await open();
  app.backEnd.fail(CONFIRM, 'lost after accepted');
  await app.send(payment(app, app.savedCard()));
  expect(app.navigator.current()).toBe('orderPaymentMain');
  await app.send(listOwingPaymentSchedules());
  expect([app.modal(), app.navigator.current()]).toEqual([undefined, 'orderMain']);
});

test.each(['POST /init', CONFIRM])(
  'one that was made elsewhere before %s is offered no more once its refusal is read',
  async call => {
    const app = await open();
    const release = app.backEnd.hold(call);
    await app.send(payment(app, app.savedCard()));
    app.books.instalments.forEach(held => (held.paid = held.amount));
    release();
    await app.settle();
    expect(app.modal()).toBe('The order has no outstanding payments remaining.');
    await app.send(closeOrderErrorModal());
    expect([app.navigator.current(), app.owedInApp()]).toEqual(['orderMain', 0]);
  },
);

test('an order that was opened over the payment stays the current one, with nothing to send under it', async () => {
  const app = await open();
  NavigationService.popToTop();
  NavigationService.navigate('ordersManagement');
  NavigationService.navigate('customPaymentBottomSheet', { order: app.order });
  NavigationService.navigate('orderPaymentMain', {
    order: app.order,
    paymentType: 'PARTIAL',
    paymentSchedule: { amount: 10, currency: 'USD' },
  });
  const release = app.backEnd.hold(CONFIRM);
  await app.send(payment(app, app.savedCard()));
  NavigationService.navigate('orderMain', { orderId: OTHER_ORDER });
  await app.send(getOrderPaymentSchedules(OTHER_ORDER));
  release();
  await app.settle();

  expect(app.navigator.stack().slice(1)).toEqual(['ordersManagement', 'orderMain']);
  expect(app.navigator.params()).toEqual({ orderId: OTHER_ORDER });
  expect(app.getState().order.currentOrderId).toBe(OTHER_ORDER);
  expect(app.owedInApp()).toBe(app.owedAtFirst - 1000);
});

test('who has gone on to another order hears which one has earned the points', async () => {
  const app = await open();
  const release = app.backEnd.hold(CONFIRM);
  await app.send(payment(app, app.savedCard(), app.owedAtFirst / 100));
  NavigationService.navigate('orderMain', { orderId: OTHER_ORDER });
  release();
  await app.settle();
  expect(app.toasts()).toMatchObject([
    { content: expect.stringMatching(/^Fern & Thread: You've made a payment—and earned 30/) },
  ]);
});

test('an answer that tells of no points brings the plain toast', async () => {
  const app = await open();
  app.backEnd.answers[CONFIRM] = {};
  await app.send(payment(app, app.savedCard()));
  expect(app.toasts()).toMatchObject([{ content: PAID }]);
});

test("the wallet's sheet shows what is charged, without what is on its way from a bank", async () => {
  jest.mocked(presentPaymentSheet).mockResolvedValue('cancelled');
  const app = await open();
  const [next] = app.payable;
  const payable = { amount: 17.66, currency: 'USD' };
  const paymentSchedule = { ...next, summary: { ...next.summary, payable } };
  await app.send(
    action(ORDER_CARD_PAYMENT_FLOW_REQUESTED, { ...WALLET, paymentSchedule, order: app.order.id }),
  );
  expect(JSON.stringify(jest.mocked(presentPaymentSheet).mock.lastCall)).toContain('"17.66"');
});

test('a sign-out ends the flow without a word to the next consumer', async () => {
  const app = await open();
  app.backEnd.hold(CONFIRM);
  await app.send(payment(app, app.savedCard()));
  await app.send({ type: SIGN_OUT_SUCCESS });
  await app.waitOut();
  expect(app.find(ORDER_PAYMENT_FLOW_FAILURE)).toBeUndefined();
  expect(app.backEnd.callsOf('GET owing')).toEqual([]);
});

test.each([
  ['cancelled', undefined],
  ['failed', DEFAULT_ERROR],
] as const)("the wallet's sheet is %s", async (outcome, text) => {
  jest.mocked(presentPaymentSheet).mockResolvedValue(outcome);
  const app = await open();
  await app.send(payment(app, WALLET));
  expect([app.modal(), app.isPosting(), pathsOf(app)]).toEqual([text, false, ['init']]);
  expect(eventsNamed('Order Pay Instalment')).toMatchObject([
    { paymentMethod: 'APPLE_PAY', status: 'Failure' },
  ]);
});

describe('a card that has to be scanned', () => {
  const leaveScan = async (app: OpenOrder, type: string) => {
    expect(app.navigator.params()).toMatchObject({ isCompleteCardAdd: true, isPayNow: true });
    NavigationService.goBack();
    await app.send({ type });
  };

  test('is confirmed again after each match, under the same trace', async () => {
    const app = await open();
    await app.send(payment(app, newCard(CARDS.scanned)));
    await leaveScan(app, COMPLETE_CARD_ADD_SCAN_DONE);
    findTrace((app.navigator.params() as { traceId: string }).traceId).card!.needsScan = false;
    await leaveScan(app, COMPLETE_CARD_ADD_SCAN_DONE);
    expect(pathsOf(app).filter(path => path === 'init' || path === 'confirm')).toEqual([
      'init',
      'confirm',
      'confirm',
      'confirm',
    ]);
    expect([app.charged(), app.navigator.current()]).toEqual([1000, 'orderMain']);
  });

  test('fails without a modal when the scan is left', async () => {
    const app = await open();
    await app.send(payment(app, newCard(CARDS.scanned)));
    await leaveScan(app, GO_BACK);
    expect([app.modal(), app.isPosting(), app.charged()]).toEqual([undefined, false, 0]);
    expect(eventsNamed('Order Pay Instalment')).toMatchObject([{ status: 'Failure' }]);
  });

  test('leads back to the confirmation when the scan is left after a challenge', async () => {
    const app = await open();
    await app.send(payment(app, newCard(CARDS.challengedAndScanned)));
    await app.endChallenge();
    await leaveScan(app, GO_BACK);
    expect([app.toasts(), app.navigator.current()]).toEqual([[], 'orderPaymentMain']);
  });
});

describe('3-D Secure', () => {
  test.each<[string, (app: OpenOrder) => Promise<void>, RegExp]>([
    ['is failed', app => app.endChallenge('failed'), /^Authentication failed/],
    ['is cancelled', app => app.send(action(THREEDS_USER_CANCEL)), /^Authentication cancelled/],
  ])('the challenge %s', async (_name, end, text) => {
    const app = await open();
    await app.send(payment(app, newCard(CARDS.challenged)));
    await end(app);
    expect(app.modal()).toMatch(text);
    expect([app.navigator.current(), app.isPosting()]).toEqual(['orderPaymentMain', false]);
    expect(app.backEnd.callsOf(CONFIRM)).toEqual([]);
  });

  describe('with two challenges', () => {
    const CHALLENGED = newCard(CARDS.challenged);
    const FLOWS = {
      'a payment': (app: OpenOrder) => payment(app, CHALLENGED),
      'another order’s': (app: OpenOrder) => payment(app, CHALLENGED, 10, OTHER_ORDER),
      'a new card': () => paymentAddCard(CHALLENGED.cardParams as CardParams, 'PROFILE'),
    };
    /** Of each that was finalised, whether it has charged or added its card. */
    const areDone = (app: OpenOrder) =>
      app.backEnd
        .callsOf('POST threeDS/finalise')
        .map(({ body }) => findTrace((body as { traceId: string }).traceId).isUsed);

    test.each([
      ['a payment', 'another order’s'],
      ['a payment', 'a new card'],
      ['a new card', 'a payment'],
    ] as const)('%s and %s are asked one after the other', async (...names) => {
      const app = await open();
      await app.send(...names.map(name => FLOWS[name](app)));
      await app.endChallenge();
      await app.endChallenge();
      expect([areDone(app), app.charged(), app.isPosting()]).toEqual([[true, true], 1000, false]);
    });

    test.each(['a payment', 'a new card'] as const)(
      '%s that is asked for again as its challenge opens is done once',
      async name => {
        const app = await open();
        await app.send(FLOWS[name](app));
        await app.send(FLOWS[name](app));
        await app.endChallenge();
        expect([areDone(app), app.isPosting()]).toEqual([[true], false]);
        expect(app.navigator.stack()).not.toContain('addCard3DSWebView');
      },
    );

    test('the one that waits is given up at a sign-out', async () => {
      const app = await open();
      await app.send(FLOWS['a payment'](app), FLOWS['a new card']());
      await app.send(signOut());
      await app.waitOut();
      expect(app.find(THREEDS_INIT_REQUEST_FAILURE)).toBeUndefined();
    });

    test('one that the consumer has turned away from holds up no other', async () => {
      const app = await open();
      await app.send(FLOWS['a payment'](app));
      NavigationService.navigate('orderMain', { orderId: OTHER_ORDER });
      await app.send(FLOWS['another order’s'](app));
      expect(getShowFailureModal(app.getState())).toBe(false);
      await app.endChallenge();
      expect([areDone(app), app.charged(), app.isPosting()]).toEqual([[true], 0, false]);
      expect(app.navigator.stack()).not.toContain('addCard3DSWebView');
    });
  });

  test("it can't be started", async () => {
    const app = await open();
    app.backEnd.fail('POST threeDS/initiate', '500');
    await app.send(payment(app, newCard(CARDS.challenged)));
    expect(app.modal()).toMatch(/unable to complete this request/);
    expect(app.backEnd.callsOf(CONFIRM)).toEqual([]);
  });

  test('the card is refused after it: a toast, and two steps back', async () => {
    const app = await open();
    app.backEnd.answers[CONFIRM] = refuse(412, 'card_not_enabled');
    await app.send(payment(app, newCard(CARDS.challenged)));
    await app.endChallenge();
    expect(app.toasts()).toMatchObject([{ content: 'Order Payment Flow Error', type: 'FAILURE' }]);
    expect([app.modal(), app.isPosting(), app.navigator.current()]).toEqual([
      undefined,
      false,
      'orderMain',
    ]);
    expect(eventsNamed('Viewed 3DS verification Failed')).toHaveLength(1);
  });
});
