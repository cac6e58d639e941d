import { listFromPositions } from '#/core/state/positionMap';
import {
  aSchedule,
  aScheduleAnswer,
  dollars,
  type ScheduleFields,
  someSchedules,
} from '#/test/orderFixtures';
import { enhancePaymentSchedules } from './enhancePaymentSchedules';
import { getNextDuePaymentDetails } from './getNextDuePaymentDetails';

const FLAGS = [
  'isPaid',
  'isCancelled',
  'isRefunded',
  'isPartialRefunded',
  'isPending',
  'isPayable',
  'isOrderFeeExisting',
] as const;

const NO_REFUND_FIELD = { summary: { paid: dollars(0), owed: dollars(0), payable: dollars(0) } };

test.each<[ScheduleFields, string[]]>([
  [{}, ['isPayable']],
  [{ paid: 10 }, ['isPayable']],
  [{ paid: 25 }, ['isPaid']],
  [{ paid: 25, refundedInstallment: 25 }, ['isPaid', 'isRefunded']],
  [{ paid: 25, refundedInstallment: 10 }, ['isPaid', 'isPartialRefunded']],
  [{ owed: 0 }, ['isCancelled']],
  [NO_REFUND_FIELD, []],
  [{ pending: 25 }, ['isPending']],
  [{ pending: 5, orderFee: 1 }, ['isPending', 'isPayable', 'isOrderFeeExisting']],
])('%j is %j', (fields, flags) => {
  const schedule = aSchedule(fields);
  expect(FLAGS.filter(flag => schedule[flag])).toEqual(flags);
});

test.each<[string, ScheduleFields[], boolean[]]>([
  ['the earliest payable', [{ paid: 25 }, { pending: 25 }, {}, {}], [false, false, true, false]],
  ['two on one day', [{ dueDate: '2026-03-15' }, {}, {}], [true, true, false]],
  ['one of them is paid', [{ dueDate: '2026-03-15', paid: 25 }, {}, {}], [false, true, false]],
  ['each order its own', [{}, {}, { orderId: 1002 }], [true, false, true]],
  [
    'never a deferred one',
    [{ dueDate: null }, {}, { dueDate: null, orderId: 1002 }],
    [false, true, false],
  ],
])('next due: %s', (_name, fields, expected) => {
  const held = someSchedules(...fields);
  expect(held.map(({ isNextDue }) => isNextDue)).toEqual(expected);
  expect(enhancePaymentSchedules(held).map(({ isNextDue }) => isNextDue)).toEqual(expected);
});

const event = (type: string, created?: string) => ({ type, created, amount: dollars(5) });

test('a history keeps payments and refunds of instalments, oldest first', () => {
  const { events, hasHistory } = aSchedule({
    events: [
      event('ACH_BANK_PAYMENT_PENDING'),
      event('INSTALMENT_REFUND', '2026-03-09'),
      event('LATE_FEE_CHARGED', '2026-03-01'),
      event('CARD_LATE_FEE_PAYMENT', '2026-03-02'),
    ],
  });
  expect(listFromPositions(events).map(({ type }) => type)).toEqual([
    'CARD_LATE_FEE_PAYMENT',
    'INSTALMENT_REFUND',
    'ACH_BANK_PAYMENT_PENDING',
  ]);
  expect(hasHistory).toBe(true);
  expect(aSchedule({ events: [event('MERCHANT_REFUND')] }).hasHistory).toBe(false);
});

test('the next payment is all that is payable on the earliest day, to the cent', () => {
  const schedules = [
    { dueDate: null },
    { dueDate: '2026-03-15' },
    { dueDate: '2026-03-01', owed: 10.1 },
    { dueDate: '2026-03-01', owed: 20.2 },
    { dueDate: '2026-02-01', pending: 25 },
  ].map(fields => aScheduleAnswer(fields));
  expect(getNextDuePaymentDetails(schedules)).toEqual({
    dueDate: '2026-03-01',
    amount: { amount: 30.3, currency: 'USD' },
  });
  expect(getNextDuePaymentDetails(schedules.slice(-1))).toBeNull();
});
