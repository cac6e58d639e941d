import type { Store } from '../../shop/stores';
import type { Address } from '../account/addresses';
import { addDays, dateFromNow, timeFromNow } from '../dates';
import type { PaymentMethodType } from '../paying/wallet';

// An order's books. Every amount is in cents.

export interface OrderPayment {
  method: PaymentMethodType;
  id?: string | number;
  token?: string;
  brand?: string;
  truncatedNumber?: string;
  expiry?: string;
  tindletag?: string;
  issuingBank?: string;
  numberMask?: string;
}

export interface ScheduleEvent {
  type: string;
  created: string;
  amount: number;
  paidWith?: OrderPayment;
}

export interface Instalment {
  id: number;
  /** Null until the order is ready to be sent. */
  dueDate: string | null;
  amount: number;
  lateFee: number;
  /** Taken off by a refund before it was paid. */
  waived: number;
  paid: number;
  /** On its way from a bank account. */
  pending: number;
  /** Paid, and given back. */
  refunded: number;
  events: ScheduleEvent[];
}

export interface Order {
  id: number;
  orderDate: string;
  placedAt: string;
  store: Store;
  channel: 'ONLINE' | 'IN_STORE' | 'IN_STORE_CARD' | 'MONEY';
  source: 'MERCHANT' | 'SINGLE_USE_CARD' | 'POS_CARD';
  /** Pay in four, or a monthly plan. */
  paymentType: 'PBI' | 'PCL';
  items: { id: number; name: string; quantity: number }[];
  sentTo: Address;
  payment: OrderPayment;
  instalments: Instalment[];
  isAutopayOff: boolean;
  isReturning: boolean;
  /** From that day on, whatever has been paid goes back. */
  refundedFrom?: string;
  isPreorder?: boolean;
  hasGiftCard?: boolean;
  promo?: number;
  donation?: number;
  /** For the order itself. The instalments include it, in equal parts. */
  fee?: number;
  /** Of a monthly plan. The instalments include the interest. */
  loan?: { annualRate: number; interest: number; hasDownPayment: boolean; rateChangedOn?: string };
  /** What a shop abroad asked in its own currency. */
  foreign?: { currency: string; rate: number };
}

export interface Payment {
  instalment: Instalment;
  amount: number;
}

export const sumOver = ({ instalments }: Order, read: (instalment: Instalment) => number) =>
  instalments.reduce((sum, instalment) => sum + read(instalment), 0);

/** What hasn't arrived yet, a pending bank payment included. */
export const outstandingOf = ({ amount, lateFee, waived, paid }: Instalment) =>
  Math.max(amount + lateFee - waived - paid, 0);

/** What can be paid now. */
export const owedOf = (instalment: Instalment) =>
  Math.max(outstandingOf(instalment) - instalment.pending, 0);

export const totalOf = (order: Order) => sumOver(order, ({ amount }) => amount);

/** What the shop asked. */
export const priceOf = (order: Order) =>
  totalOf(order) +
  (order.promo ?? 0) -
  (order.donation ?? 0) -
  (order.fee ?? 0) -
  (order.loan?.interest ?? 0);

export const orderOwed = (order: Order) => sumOver(order, owedOf);

export const isActive = (order: Order) => sumOver(order, outstandingOf) > 0;

export const isDueBy = ({ dueDate }: Instalment, date: string) =>
  dueDate !== null && dueDate <= date;

export const isOverdue = (instalment: Instalment) =>
  outstandingOf(instalment) > 0 && isDueBy(instalment, dateFromNow(-1));

/** At an hour that is on the same date from Honolulu to Auckland. */
export const on = (date: string) => `${date}T10:00:00.000Z`;

const PENDING = 'ACH_BANK_PAYMENT_PENDING';
const PAYMENT_EVENTS = {
  CREDIT_CARD: 'CARD_INSTALMENT_PAYMENT',
  APPLE_PAY: 'CARD_INSTALMENT_PAYMENT',
  TINDLE_PAY: 'TINDLE_INSTALLMENT_PAYMENT',
  ACH_BANK_ACCOUNT: 'ACH_BANK_PAYMENT',
};

/** A late fee is the service's, and no shop gives it back. */
const isPaidToShop = ({ type }: ScheduleEvent) => Object.values(PAYMENT_EVENTS).includes(type);

/** Money has arrived. It goes to the instalment first, then to its late fee. */
export const book = ({ instalment, amount }: Payment, paidWith: OrderPayment, created: string) => {
  const withoutFee = Math.max(outstandingOf(instalment) - instalment.lateFee, 0);
  const fee = Math.max(amount - withoutFee, 0);
  instalment.paid += amount;
  if (amount > fee)
    instalment.events.push({
      type: PAYMENT_EVENTS[paidWith.method],
      created,
      amount: amount - fee,
      paidWith,
    });
  if (fee > 0)
    instalment.events.push({ type: 'CARD_LATE_FEE_PAYMENT', created, amount: fee, paidWith });
};

/** A bank payment stays pending; any other is booked at once. */
export const settle = (payments: Payment[], paidWith: OrderPayment, created = timeFromNow(0)) => {
  for (const { instalment, amount } of payments) {
    if (paidWith.method === 'ACH_BANK_ACCOUNT') {
      instalment.pending += amount;
      instalment.events.push({ type: PENDING, created, amount, paidWith });
    } else {
      book({ instalment, amount }, paidWith, created);
    }
  }
};

const DAYS_OF_A_BANK = 3;

/** What a bank has sent reaches us some days later. */
export const bookArrivals = ({ instalments }: Order, today = dateFromNow(0)) => {
  const sentBy = addDays(today, -DAYS_OF_A_BANK);
  for (const instalment of instalments) {
    const arrived = instalment.events.filter(
      ({ type, created }) => type === PENDING && created.slice(0, 10) <= sentBy,
    );
    instalment.events = instalment.events.filter(event => !arrived.includes(event));
    for (const { amount, paidWith, created } of arrived) {
      instalment.pending -= amount;
      book({ instalment, amount }, paidWith!, on(addDays(created.slice(0, 10), DAYS_OF_A_BANK)));
    }
  }
};

/**
 * Takes what has fallen due from the order's payment method, and from a bank early enough to arrive in time. What has
 * failed before is left. Gives what was taken.
 */
export const collectDue = (order: Order, today = dateFromNow(0)): Payment[] => {
  const daysAhead = order.payment.method === 'ACH_BANK_ACCOUNT' ? DAYS_OF_A_BANK : 0;
  const payments = order.instalments
    .filter(
      held => isDueBy(held, addDays(today, daysAhead)) && held.lateFee === 0 && owedOf(held) > 0,
    )
    .map(instalment => ({ instalment, amount: owedOf(instalment) }));
  for (const payment of payments)
    settle([payment], order.payment, on(addDays(payment.instalment.dueDate!, -daysAhead)));
  return payments;
};

/**
 * From the last instalment backwards: what is still owed is taken off first. The rest goes back to what it was paid
 * with, the last payment first.
 */
export const refund = (order: Order, cents: number, created = timeFromNow(0)) => {
  let left = cents;
  const lastFirst = order.instalments.toReversed();
  const takeOff = (
    instalment: Instalment,
    field: 'waived' | 'refunded',
    most: number,
    type: string,
    paidWith?: OrderPayment,
  ) => {
    const amount = Math.min(most, left);
    if (amount <= 0) return;
    left -= amount;
    instalment[field] += amount;
    instalment.events.push({ type, created, amount, paidWith });
  };
  for (const held of lastFirst) takeOff(held, 'waived', owedOf(held), 'MERCHANT_REFUND');
  for (const held of lastFirst) {
    let before = held.refunded;
    for (const { amount, paidWith } of held.events.filter(isPaidToShop).toReversed()) {
      const givenBack = Math.min(before, amount);
      before -= givenBack;
      takeOff(held, 'refunded', amount - givenBack, 'INSTALMENT_REFUND', paidWith);
    }
  }
};

/** What the shop was promised and hasn't given back. */
export const keptOf = (order: Order) =>
  sumOver(order, ({ amount, waived, refunded }) => amount - waived - refunded);

/** A payment that is on its way from a bank goes back once it has arrived. */
export const refundAll = (order: Order, created?: string) => {
  refund(order, keptOf(order), created);
  order.refundedFrom ??= dateFromNow(0);
  order.isReturning = false;
};
