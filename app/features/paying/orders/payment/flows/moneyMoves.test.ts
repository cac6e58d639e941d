import { findOrder, orderOwed } from '#/backend/state/orders/orders';
import { type OrderKind, seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { sumAmounts, toCents } from '#/core/i18n/cents';
import { NavigationService } from '#/core/navigation/NavigationService';
import { FETCH_TIMEOUT } from '#/core/requests/timeout';
import { action, type AppAction } from '#/core/state/actions';
import { paymentAddCard } from '#/features/paying/cards/actions';
import type { CardParams } from '#/features/paying/cards/types';
import { activateOffers } from '#/features/rewards/loyalty/actions';
import { presentPaymentSheet } from '#/platform/paying/paymentSheet.web';
import { type Fault, refuse } from '#/test/fakeBackEnd';
import {
  CARDS,
  DEFAULT_ERROR,
  newCard,
  type OpenOrder,
  openOrder,
  TINDLE,
  WALLET,
} from '#/test/orderPayments';
import * as actions from '../../actions';
import type { CardSideChoice, PaymentTarget } from '../../paymentTypes';

jest.mock('#/platform/paying/paymentSheet.web');

beforeEach(() => {
  jest
    .mocked(presentPaymentSheet)
    .mockResolvedValue({ network: 'Visa', type: 'debit', lastFour: '4021' });
});

/** What is paid, and the cents that the consumer was shown for it. */
type What = (app: OpenOrder) => [PaymentTarget, number];

const instalments =
  (count?: number): What =>
  ({ payable, order }) => {
    const chosen = payable.slice(0, count);
    const amount = sumAmounts(chosen.map(({ summary }) => summary.payable.amount));
    const paymentScheduleIds = chosen.map(({ id }) => id);
    const paymentSchedule = { paymentScheduleIds, amount, currency: 'USD', orderId: order.id };
    return [{ paymentType: 'INSTALLMENT', paymentSchedule }, toCents(amount)];
  };
const custom: What = () => [
  { paymentType: 'PARTIAL', paymentSchedule: { amount: 35.07, currency: 'USD' } },
  3507,
];
const upcoming: What = ({ payable: [next] }) => [
  { paymentSchedule: next },
  toCents(next.summary.payable.amount),
];

interface Flow {
  kind: OrderKind;
  route: string;
  pay: (app: OpenOrder) => [AppAction, number];
  isChallenged?: boolean;
  isCustom?: boolean;
  isBalance?: boolean;
  endsOn?: string;
}

const byCard = (what: What, choice?: CardSideChoice): Flow => ({
  kind: 'twoOnOneDay',
  route: 'orderPaymentMain',
  pay: app => {
    const [target, cents] = what(app);
    const fields = { ...target, ...(choice ?? app.savedCard()), order: app.order.id };
    return [action(actions.ORDER_CARD_PAYMENT_FLOW_REQUESTED, fields), cents];
  },
});

const byBank = (what: What): Flow => ({
  kind: 'twoOnOneDay',
  route: 'orderPaymentMain',
  endsOn: 'bankAccountPaymentSuccessPending',
  pay: app => {
    const [{ paymentType, paymentSchedule }, cents] = what(app);
    return [
      actions.doOrderBankAccountPaymentFlow(paymentType, paymentSchedule, app.order.id, '$', 501),
      cents,
    ];
  },
});

const MONTHLY = { kind: 'monthlyPlan', route: 'orderConsumerLendingPayment' } as const;

const FLOWS: Record<string, Flow> = {
  'an instalment by saved card': byCard(instalments(1)),
  'the balance by a new card with 3-D Secure': {
    ...byCard(instalments(), newCard(CARDS.challenged)),
    isChallenged: true,
  },
  'two instalments by wallet pay': byCard(instalments(2), WALLET),
  'a custom amount by saved card': { ...byCard(custom), isCustom: true },
  'an upcoming payment by Tindle Pay': byCard(upcoming, TINDLE),
  'two instalments from the bank': byBank(instalments(2)),
  'a custom amount from the bank': { ...byBank(custom), isCustom: true },
  "a monthly plan's next instalment": {
    ...MONTHLY,
    pay: ({ savedCard, order, payable: [next] }) => [
      action(actions.CONSUMER_LENDING_SINGLE_PAYMENT_REQUEST, {
        ...savedCard(),
        orderId: order.id,
        paymentSchedule: next,
      }),
      toCents(next.summary.payable.amount),
    ],
  },
  "a monthly plan's balance": {
    ...MONTHLY,
    isBalance: true,
    pay: ({ savedCard, order }) => [
      action(actions.CONSUMER_LENDING_FULL_PAYMENT_REQUEST, { ...savedCard(), orderId: order.id }),
      toCents(order.loan!.payoutAmount!.amount),
    ],
  },
};

const START = 'POST /init';
const CONFIRM = 'POST /confirm';
const LOADS = [
  'GET consumers/orders',
  'GET orders/*/payment-schedules',
  'GET payment-schedules/owing',
  'GET amount-due-summary',
];

describe.each(Object.entries(FLOWS))(
  '%s',
  (_name, { kind, route, pay, isChallenged, isCustom, isBalance, endsOn = 'orderMain' }) => {
    const open = async () => {
      const app = await openOrder(kind, route);
      const [request, cents] = pay(app);
      const submit = async (taps = 1) => {
        await app.send(...Array.from({ length: taps }, () => request));
        if (isChallenged && app.navigator.current() === 'addCard3DSWebView')
          await app.endChallenge('passed', taps);
      };
      return { app, cents, submit };
    };

    // Only an instalment tells whether it was paid.
    const told = isCustom || isBalance ? [DEFAULT_ERROR, 'orderMain'] : [undefined, endsOn];
    const readOutcome = async (app: OpenOrder) => {
      const modal = app.modal();
      await app.send(actions.closeOrderErrorModal());
      return [modal, app.navigator.current()];
    };

    const expectPaidOnce = (app: OpenOrder, cents: number) => {
      expect(app.backEnd.callsOf(START)).toHaveLength(1);
      expect(app.backEnd.callsOf(CONFIRM)).toHaveLength(1);
      expect(app.charged()).toBe(cents);
      expect(app.owedInApp()).toBe(orderOwed(app.books));
      expect(app.isPosting()).toBe(false);
    };

    test('a double tap pays it once, to the cent, and leaves no payment screen open', async () => {
      const { app, cents, submit } = await open();
      await submit(2);
      expectPaidOnce(app, cents);
      expect(app.modal()).toBeUndefined();
      expect(app.navigator.current()).toBe(endsOn);
      expect(app.navigator.stack()).not.toContain(route);
    });

    test('a token that has run out is renewed first', async () => {
      const { app, cents, submit } = await open();
      jest.setSystemTime(Date.now() + 31 * 60_000);
      await submit();
      expect(app.backEnd.callsOf('POST login/device')).toHaveLength(1);
      expectPaidOnce(app, cents);
    });

    test.each<Fault>(['no connection', '500', 'no answer', 'expired token'])(
      '%s at the confirmation: nothing is repeated or blamed, and it can be paid afterwards',
      async fault => {
        const { app, cents, submit } = await open();
        app.backEnd.fail(CONFIRM, fault);
        await submit();
        await app.waitOut();
        expect(app.backEnd.callsOf(CONFIRM)).toHaveLength(1);
        expect(app.charged()).toBe(0);
        expect([app.modal(), app.isPosting(), app.toasts()]).toEqual([DEFAULT_ERROR, false, []]);
        // Its screen shows the error.
        expect(app.navigator.current()).toBe(route);

        await app.send(actions.closeOrderErrorModal());
        // The back-end may still take it, and would take as much again.
        const isLeft = isCustom && fault === 'no answer';
        expect(app.navigator.current()).toBe(isLeft ? 'orderMain' : route);
        app.backEnd.mend();
        await submit();
        expect(app.charged()).toBe(cents);
      },
    );

    test.each([
      ['the answer is lost after it was accepted', false],
      ['… and a late fee of as much is booked', true],
    ])('%s: the order tells', async (_name, isLate) => {
      const { app, cents, submit } = await open();
      app.backEnd.fail(CONFIRM, 'lost after accepted');
      const release = app.backEnd.hold('GET orders/*/payment-schedules');
      await submit();
      if (isLate) app.books.instalments[0].lateFee += cents;
      release();
      await app.waitOut();
      expectPaidOnce(app, cents);
      expect(await readOutcome(app)).toEqual(told);
    });

    test('a start without an answer confirms nothing, and is reported once', async () => {
      const { app, submit } = await open();
      app.backEnd.fail(START, 'no answer');
      await submit();
      await app.waitOut();
      expect(app.backEnd.callsOf(CONFIRM)).toEqual([]);
      expect(
        app.actions.filter(({ type }) => type === actions.ORDER_PAYMENT_FLOW_FAILURE),
      ).toHaveLength(1);
      expect([app.modal(), app.isPosting(), app.navigator.current()]).toEqual([
        DEFAULT_ERROR,
        false,
        route,
      ]);
    });

    test('with old answers and a claim under way: it goes out, and what is paid stays paid', async () => {
      const { app, cents, submit } = await open();
      app.backEnd.fail('POST offers/activate', 'no answer');
      const arrive = app.backEnd.delay(...LOADS);
      await app.send(
        actions.listOrdersWithApiFilter(),
        actions.listOwingPaymentSchedules(),
        actions.getAmountDueSummary(),
        actions.getOrderPaymentSchedules(app.order.id),
        activateOffers([1]),
      );
      app.backEnd.fail(CONFIRM, 'lost after accepted');
      await submit();
      expect(app.charged()).toBe(cents);
      arrive();
      await app.waitOut();
      expectPaidOnce(app, cents);
      expect(await readOutcome(app)).toEqual(told);
    });

    test('beside another order’s payment and a new card, each gets its own outcome', async () => {
      const { app, cents, submit } = await open();
      const otherId = seededOrderId(app.consumer, 'returning');
      const owedBefore = orderOwed(findOrder(app.consumer, otherId));
      const release = app.backEnd.hold(START);
      await submit();
      await app.send(
        paymentAddCard(newCard(CARDS.refused).cardParams as CardParams, 'PROFILE'),
        action(actions.ORDER_CARD_PAYMENT_FLOW_REQUESTED, {
          ...app.savedCard(),
          paymentType: 'PARTIAL',
          paymentSchedule: { amount: 5, currency: 'USD' },
          order: otherId,
        }),
      );
      release();
      await app.settle();
      if (isChallenged) await app.endChallenge('passed');
      expect(app.charged()).toBe(cents);
      expect(owedBefore - orderOwed(findOrder(app.consumer, otherId))).toBe(500);
      expect(app.modal()).toBeUndefined();
      expect(app.toasts().map(({ content }) => content)).toContainEqual(
        expect.stringMatching(/^Tidewater Swim: /),
      );
    });

    test.each([
      ['left', 'paid', 'SUCCESS'],
      ['left', 'refused', 'FAILURE'],
      ['covered', 'paid', 'SUCCESS'],
      ['covered', 'refused', 'FAILURE'],
    ])('%s halfway and then %s: a toast tells, and no screen moves', async (how, outcome, type) => {
      const { app, cents, submit } = await open();
      if (outcome === 'refused') app.backEnd.answers[CONFIRM] = refuse(429, 'too_many_requests');
      const release = app.backEnd.hold(CONFIRM);
      await submit();
      if (how === 'left') NavigationService.popToTop();
      NavigationService.navigate('profile');
      release();
      await app.settle();

      expect(app.charged()).toBe(outcome === 'paid' ? cents : 0);
      expect(app.toasts()).toMatchObject([{ type }]);
      expect([app.modal(), app.isPosting(), app.navigator.current()]).toEqual([
        undefined,
        false,
        'profile',
      ]);
      const canBePaidAgain = how === 'covered' && outcome === 'refused';
      expect(app.navigator.stack().includes(route)).toBe(canBePaidAgain);
    });
  },
);

test.each([
  ['an instalment by saved card', 'paid elsewhere'],
  ['an upcoming payment by Tindle Pay', 'paid elsewhere'],
  ['an instalment by saved card', 'waived'],
])('%s that got lost is not taken for one that is %s meanwhile', async (name, how) => {
  const { kind, route, pay } = FLOWS[name];
  const app = await openOrder(kind, route);
  const [request, cents] = pay(app);
  app.backEnd.fail(CONFIRM, 'no connection');
  const release = app.backEnd.hold('GET orders/*/payment-schedules');
  await app.send(request);
  if (how === 'waived') app.books.instalments.forEach(held => (held.waived = held.amount));
  else app.books.instalments.at(-1)!.paid += cents;
  release();
  await app.waitOut();
  expect([app.modal(), app.toasts()]).toEqual([DEFAULT_ERROR, []]);
});

test('a phone that sleeps while the order is loaded still tells of the payment', async () => {
  const { kind, route, pay } = FLOWS['an instalment by saved card'];
  const app = await openOrder(kind, route);
  app.backEnd.fail(CONFIRM, 'lost after accepted');
  const release = app.backEnd.hold('GET orders/*/payment-schedules');
  const timers = jest.spyOn(globalThis, 'setTimeout');
  await app.send(pay(app)[0]);
  jest.setSystemTime(Date.now() + 5 * 60_000);
  // All ring at once when it wakes, before any answer is read.
  for (const [ring, length = 0] of timers.mock.calls) {
    if (length >= FETCH_TIMEOUT && length < 60_000) ring();
  }
  release();
  await app.settle();
  expect(app.modal()).toBeUndefined();
  expect(app.charged()).toBeGreaterThan(0);
});
