import { stores } from '../../../shop/stores';
import type { Consumer } from '../../consumers';
import { addDays, dateFromNow } from '../../dates';
import { currencyOfCountry, splitEvenly } from '../../money';
import { bankPayment, tindlePayment, walletPayment } from '../../paying/payWith';
import { walletOf } from '../../paying/wallet';
import { book, isDueBy, type Order, outstandingOf, refund, settle } from '../ledger';
import type { Seed } from './kinds';
import { newInstalment, newInstalments, newOrder } from './newOrder';

const LATE_FEE = 800;
const DAYS_OF_GRACE = 7;

/** What a foreign unit costs in each currency. */
const FOREIGN: Record<string, Order['foreign']> = {
  AUD: { currency: 'USD', rate: 1.5 },
  NZD: { currency: 'AUD', rate: 1.08 },
  USD: { currency: 'GBP', rate: 1.25 },
  CAD: { currency: 'USD', rate: 1.35 },
  GBP: { currency: 'USD', rate: 0.75 },
  EUR: { currency: 'GBP', rate: 1.125 },
};

/** At an hour that is on the same date from Honolulu to Auckland. */
const on = (date: string) => `${date}T10:00:00.000Z`;

/** A day that the month lacks becomes its last. */
const addMonths = (date: string, months: number) => {
  const [year, month, day] = date.split('-').map(Number);
  const sameDay = Date.UTC(year, month - 1 + months, day);
  return new Date(Math.min(sameDay, Date.UTC(year, month + months, 0))).toISOString().slice(0, 10);
};

const monthlyPlan = (
  id: number,
  orderDate: string,
  price: number,
  { months, annualRate, downPayment, hasRateChanged }: NonNullable<Seed['plan']>,
) => {
  const financed = price - downPayment;
  const rate = annualRate / 1200;
  const repaid = Math.round((months * financed * rate) / (1 - (1 + rate) ** -months));
  const parts = splitEvenly(repaid, months).map((amount, index) => ({
    amount,
    dueDate: addMonths(orderDate, index + 1),
  }));
  if (downPayment > 0) parts.unshift({ amount: downPayment, dueDate: orderDate });
  return {
    paymentType: 'PCL' as const,
    instalments: parts.map(({ amount, dueDate }, index) =>
      newInstalment(id, index, amount, dueDate),
    ),
    loan: {
      annualRate,
      interest: repaid - financed,
      hasDownPayment: downPayment > 0,
      rateChangedOn: hasRateChanged ? addMonths(orderDate, 1) : undefined,
    },
  };
};

const fortnightly = (
  consumer: Consumer,
  id: number,
  orderDate: string,
  { cents, fields, isDeferred, moved, endsIn }: Seed,
) => {
  const total = cents - (fields?.promo ?? 0) + (fields?.donation ?? 0) + (fields?.fee ?? 0);
  const instalments = newInstalments(consumer, id, total, isDeferred ? null : orderDate);
  instalments.forEach((instalment, index) => {
    instalment.dueDate &&= addDays(instalment.dueDate, moved?.[index] ?? 0);
  });
  if (endsIn) instalments.at(-1)!.dueDate = dateFromNow(endsIn);
  return { instalments };
};

/** Absent where the consumer has no such way to pay. */
export const paymentOfSeed = (consumer: Consumer, paidWith: Seed['paidWith']) => {
  const { bankAccounts, tindleTag } = walletOf(consumer);
  if (paidWith === 'wallet') return walletPayment();
  if (paidWith === 'tindle' && tindleTag) return tindlePayment(tindleTag);
  // The last one's link may have lapsed since.
  const account = bankAccounts.at(-1);
  return paidWith === 'bank' && account ? bankPayment(account) : undefined;
};

const payWhatWasDue = (order: Order, late: Seed['late']) =>
  order.instalments.forEach((instalment, index) => {
    if (!instalment.dueDate || !isDueBy(instalment, dateFromNow(0))) return;
    const isLate = late && index === 1;
    const day = addDays(instalment.dueDate, isLate ? DAYS_OF_GRACE : 0);
    if (isLate) {
      instalment.lateFee = LATE_FEE;
      instalment.events.push({ type: 'LATE_FEE_CHARGED', created: on(day), amount: LATE_FEE });
      if (late === 'unpaid') return;
    }
    book({ instalment, amount: outstandingOf(instalment) }, order.payment, on(day));
  });

export const orderFromSeed = (consumer: Consumer, id: number, seed: Seed): Order => {
  const orderDate = dateFromNow(-seed.daysAgo);
  const store = stores.find(({ name }) => name === seed.shop)!;
  const payment = paymentOfSeed(consumer, seed.paidWith);
  const order = newOrder(consumer, id, store, {
    orderDate,
    ...seed.fields,
    ...(seed.plan
      ? monthlyPlan(id, orderDate, seed.cents, seed.plan)
      : fortnightly(consumer, id, orderDate, seed)),
    ...(payment && { payment }),
    ...(seed.isAbroad && { foreign: FOREIGN[currencyOfCountry(consumer.countryCode)] }),
  });
  payWhatWasDue(order, seed.late);
  if (seed.refund) refund(order, seed.refund.cents, on(dateFromNow(-seed.refund.daysAgo)));
  if (seed.paidWith === 'bank') {
    const next = order.instalments.find(instalment => outstandingOf(instalment) > 0)!;
    settle([{ instalment: next, amount: next.amount }], order.payment, on(dateFromNow(-1)));
  }
  return order;
};
