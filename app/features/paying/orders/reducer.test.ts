import { initialiseLocale } from '#/core/i18n/locale';
import { navigateToRouteRoutine } from '#/core/navigation/actions';
import { setCountryCode } from '#/core/requests/context';
import { action, type AppAction } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import { anOrderAnswer, aSchedule, aScheduleAnswer, dollars } from '#/test/orderFixtures';
import * as types from './actions';
import type { OrderLoanAnswer, PaymentScheduleAnswer } from './answers';
import { orders } from './reducer';
import { getOrderPaymentSchedulesState, getPaymentSummaryTotalOwed } from './selectors';
import { getOwingPayment, getOwingPaymentSchedule } from './sliceReaders';
import type { OrderSliceState } from './types';

beforeAll(() => initialiseLocale('NORTH_AMERICA'));

const after = (...actions: AppAction[]) =>
  actions.reduce<OrderSliceState | undefined>(orders, undefined)!;

const rootOf = (order: OrderSliceState) => ({ order }) as RootState;

const listed = (ids: number[], pagination = false) =>
  action(types.LIST_ORDERS_SUCCESS, { data: ids.map(id => anOrderAnswer({ id })), pagination });

const withOrder = (paymentSchedules: PaymentScheduleAnswer[]) => ({
  data: { orders: [anOrderAnswer()], paymentSchedules },
});

const opened = (...schedules: PaymentScheduleAnswer[]) =>
  action(types.ORDER_PAYMENT_SCHEDULES_SUCCESS, withOrder(schedules));

const owing = (...schedules: PaymentScheduleAnswer[]) =>
  action(types.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS, withOrder(schedules));

const refusal = (errorCode: string, data?: object) => ({ json: { errorCode, data } });

test('lists add to one another, and only an empty further page ends the paging', () => {
  expect(after(listed([3, 2]), listed([2, 1]), listed([]))).toMatchObject({
    fetchedIds: [3, 2, 1],
    isFetchingEnabled: true,
  });
  expect(after(listed([3]), listed([], true)).isFetchingEnabled).toBe(false);
});

test('an owing reply replaces the last; an opened instalment stays, and wins over its owing copy', () => {
  const [first, second, third] = [1, 2, 3].map(installmentOrder =>
    aScheduleAnswer({ installmentOrder }),
  );
  const state = after(
    owing(third),
    opened(aScheduleAnswer({ installmentOrder: 1, paid: 25 })),
    owing(second, first),
  );
  const { paymentSchedules, payablePaymentSchedules } = getOrderPaymentSchedulesState('1001')(
    rootOf(state),
  );
  expect(paymentSchedules.map(({ id }) => id)).toEqual([first.id, second.id]);
  expect(payablePaymentSchedules.map(({ id }) => id)).toEqual([second.id]);
  expect([
    getOwingPayment(state, '1001'),
    getOwingPaymentSchedule(state, '1001'),
    getOwingPayment(state, 7),
  ]).toEqual([undefined, 2, null]);
});

test('a summary replaces the periods, and the longest stands in for a missing total', () => {
  const paymentPeriods = [
    { period: 30, total: dollars(80) },
    { period: 7, total: dollars(20) },
  ];
  const state = after(
    action(types.AMOUNT_DUE_SUMMARY_SUCCESS, { data: { overdue: true, paymentPeriods } }),
  );
  expect(getPaymentSummaryTotalOwed(rootOf(state))).toEqual({ amount: 80, currency: 'USD' });
});

test.each([
  [75, 70],
  [50, undefined],
])('what pays a plan off, once a list says that %i is owed: %s', (owed, payout) => {
  const loan = { term: 4 } as OrderLoanAnswer;
  const state = after(
    action(types.GET_ORDER_SUCCESS, {
      data: anOrderAnswer({ loan: { ...loan, payoutAmount: dollars(70) } }),
    }),
    action(types.LIST_ORDERS_SUCCESS, { data: [anOrderAnswer({ loan, owed })] }),
  );
  expect(state.items[1001].loan?.payoutAmount?.amount).toBe(payout);
});

test("one order's documents are never held for another", () => {
  const ppaDocs = [{ documentId: 'a', docType: 'PPA' }];
  const ofFirst = action(types.GET_ORDER_PPA_DOC_IDS_SUCCESS, { data: { ppaDocs }, orderId: 1 });
  const loaded = [types.getOrderPpaDocIds(1), ofFirst];
  expect(after(...loaded, types.getOrderPpaDocIds('1')).ppaDocs).toEqual(ppaDocs);
  expect(after(...loaded, types.getOrderPpaDocIds(2), ofFirst).ppaDocs).toEqual([]);
});

test('the list of orders drops the failure of one order, but not its own', () => {
  const failedAndBack = [
    action(types.GET_ORDER_FAILURE, { error: refusal('not_found') }),
    navigateToRouteRoutine.trigger({ route: 'ordersManagement' }),
  ];
  expect(after(owing(), ...failedAndBack).errorKey).toBeUndefined();
  expect(after(...failedAndBack).errorKey).toBe('not_found');
});

describe('the end of a payment', () => {
  const paying = types.doConsumerLendingFullPaymentFlow({}, false, false, false, 1001);

  test.each([
    [undefined, undefined],
    [aSchedule(), { amount: 25, currency: 'USD' }],
  ])('a success ends the posting, with or without an instalment', (paymentSchedule, paid) => {
    const state = after(
      paying,
      action(types.ORDER_PAYMENT_FLOW_SUCCESS, { data: null, paymentSchedule }),
    );
    expect([state.isPosting, state.paidOriginalAmount]).toEqual([false, paid]);
  });

  test.each([
    [{ key: 'invalidPayment' }, 'Invalid payment method'],
    [refusal('no_outstanding_payments'), 'The order has no outstanding payments remaining.'],
    [refusal('unheard_of'), 'Uh-oh, something went wrong with your payment. Please try again.'],
    [undefined, 'Uh-oh, something went wrong with your payment. Please try again.'],
    [{ type: 'TOKENIZE_CARD_FAILURE' }, 'There seems to be a problem with your payment details.'],
    [
      {
        type: types.ORDER_CHANGE_PREFERRED_CARD_FAILURE,
        error: refusal('no_outstanding_payments'),
      },
      'All orders have been paid off',
    ],
    [
      {
        type: 'EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE',
        error: refusal('refused', { card_type: 'PREPAID' }),
      },
      'Prepaid cards cannot be used for repayments. Update the payment method and try again.',
    ],
  ])('%j reads "%s"', (error, errorMessage) => {
    expect(after(paying, types.orderPaymentFlowFailure(error))).toMatchObject({
      isPosting: false,
      showFailureModal: true,
      errorMessage,
    });
  });

  test.each([
    ['FR', 'help-eu.varnel.example'],
    ['GB', 'help-uk.varnel.example'],
  ] as const)('a suspended account in %s is sent to %s', (country, helpSite) => {
    setCountryCode(country);
    const { errorMessage } = after(types.orderPaymentFlowFailure(refusal('chargeback_pending')));
    expect(errorMessage).toContain(helpSite);
  });

  test('a hidden failure says nothing', () => {
    expect(
      after(paying, types.orderPaymentFlowFailure({ key: 'invalidPayment' }, true)),
    ).toMatchObject({ isPosting: false, showFailureModal: false, errorMessage: undefined });
  });
});
