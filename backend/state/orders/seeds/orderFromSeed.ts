import { stores } from '../../../shop/stores';
import type { Consumer } from '../../consumers';
import { addDays, addMonths, dateFromNow } from '../../dates';
import { currencyOfCountry, splitEvenly } from '../../money';
import { bankPayment, cardPayment, tindlePayment, walletPayment } from '../../paying/payWith';
import { preferredCardOf, walletOf } from '../../paying/wallet';
import { book, bookArrivals, collectDue, on, type Order, outstandingOf, refund } from '../ledger';
import type { Seed } from './kinds';
import { newInstalment, newInstalments, newOrder } from './newOrder';

/** Charged when a payment fails, and a week later if it is still owed. */
const LATE_FEES: Partial<Record<string, number[]>> = {
  AU: [1000, 700],
  NZ: [1000, 700],
  GB: [600],
};
const USUAL_FEES = [800];
const DAYS_LATE = 5;

/** What a foreign unit costs in each currency. */
const FOREIGN: Record<string, Order['foreign']> = {
  AUD: { currency: 'USD', rate: 1.5 },
  NZD: { currency: 'AUD', rate: 1.08 },
  USD: { currency: 'GBP', rate: 1.25 },
  CAD: { currency: 'USD', rate: 1.35 },
  GBP: { currency: 'USD', rate: 0.75 },
  EUR: { currency: 'GBP', rate: 1.125 },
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

/** The second payment failed, and was made some days later or never. */
const failToPay = (
  { countryCode }: Consumer,
  { instalments, payment }: Order,
  late: Seed['late'],
) => {
  const [, instalment] = instalments;
  const daysLater = (days: number) => on(addDays(instalment.dueDate!, days));
  const fees = LATE_FEES[countryCode] ?? USUAL_FEES;
  for (const [week, amount] of fees.slice(0, late === 'paid' ? 1 : undefined).entries()) {
    instalment.lateFee += amount;
    instalment.events.push({ type: 'LATE_FEE_CHARGED', created: daysLater(week * 7), amount });
  }
  if (late === 'paid')
    book({ instalment, amount: outstandingOf(instalment) }, payment, daysLater(DAYS_LATE));
};

export const orderFromSeed = (consumer: Consumer, id: number, seed: Seed): Order => {
  const orderDate = dateFromNow(-seed.daysAgo);
  const store = stores.find(({ name }) => name === seed.shop)!;
  const payment = paymentOfSeed(consumer, seed.paidWith) ?? cardPayment(preferredCardOf(consumer)!);
  const order = newOrder(consumer, id, store, {
    orderDate,
    placedAt: on(orderDate),
    ...seed.fields,
    ...(seed.plan
      ? monthlyPlan(id, orderDate, seed.cents, seed.plan)
      : fortnightly(consumer, id, orderDate, seed)),
    payment,
    ...(seed.isAbroad && { foreign: FOREIGN[currencyOfCountry(consumer.countryCode)] }),
  });
  if (seed.late) failToPay(consumer, order, seed.late);
  collectDue(order);
  bookArrivals(order);
  if (seed.refund) refund(order, seed.refund.cents, on(dateFromNow(-seed.refund.daysAgo)));
  return order;
};
