import type { AccountStatus } from '#/features/account/consumer/constants';
import type { Consumer } from '../consumers';
import { moneyOf, splitEvenly } from '../money';
import { perConsumer } from '../perConsumer';
import { instalmentCountOf } from './instalmentCount';
import { isKnown, isOverdue, ordersOf, outstandingOf, sumOver } from './orders';
import { dueToday, paymentDatesOf } from './payDay';

const LIMIT = 400_000;
const FIRST_LIMIT = 60_000;

const STATUSES: Partial<Record<string, AccountStatus>> = {
  hardship: 'HARDSHIP',
  'payment-arrangement': 'PAYMENT_ARRANGEMENT',
};

/** How an account stands, apart from its orders. */
export const standingOf = perConsumer(({ behaviour }) => ({
  accountStatus: STATUSES[behaviour ?? ''] ?? 'REGISTERED',
  isSelfExcluded: behaviour === 'deactivated',
  selfExclusionReason: null as string | null,
}));

/** A bank's payment counts once it has arrived. */
export const totalOwed = (consumer: Consumer) =>
  ordersOf(consumer).reduce((sum, order) => sum + sumOver(order, outstandingOf), 0);

/** What may still be spent: nothing while a payment is late or the account is restricted. */
export const spendable = (consumer: Consumer) => {
  const isLate = ordersOf(consumer).some(({ instalments }) => instalments.some(isOverdue));
  const { accountStatus, isSelfExcluded } = standingOf(consumer);
  if (isLate || isSelfExcluded || accountStatus !== 'REGISTERED') return 0;
  return Math.max((isKnown(consumer) ? LIMIT : FIRST_LIMIT) - totalOwed(consumer), 0);
};

/** How an amount would be paid back. */
export const repaymentContract = (consumer: Consumer, cents: number) => {
  const parts = splitEvenly(cents, instalmentCountOf(consumer));
  const paymentDates = paymentDatesOf(consumer);
  return {
    amountDueToday: moneyOf(consumer, dueToday(paymentDates, parts)),
    amountPerPayment: moneyOf(consumer, parts.at(-1)!),
    paymentDates,
  };
};
