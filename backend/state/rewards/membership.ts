import { randomUUID } from 'node:crypto';

import { ApiError, notFound } from '../../errors';
import type { Consumer } from '../consumers';
import { addDays, addMonths, dateFromNow } from '../dates';
import { hasBought } from '../orders/orders';
import { type SavedCard, walletOf } from '../paying/wallet';
import { perConsumer } from '../perConsumer';
import { sendPush } from '../push';

export const MONTHLY_FEE = 999;

/** Australians wait this long before they may join again. */
const MONTHS_OF_WAITING = 12;

/** What a slow payment takes once the app has stopped waiting for it. */
const SLOW_PAYMENT = 8000;

type Status =
  | 'ineligible'
  | 'inactive'
  | 'active_pending_confirmation'
  | 'active'
  | 'payment_overdue'
  | 'pending_cancellation'
  | 'user_cancelled'
  | 'refunded';

export interface Invoice {
  id: string;
  status: 'unpaid' | 'paid' | 'refund_pending' | 'refunded';
  /** First day of the month that it pays for. */
  from: string;
  paidOn?: string;
  card?: SavedCard;
}

interface Membership {
  status: Status;
  subscribedOn: string | null;
  cancelledOn: string | null;
  /** When the next fee is due, or the membership ends. */
  paidUntil: string | null;
  card?: SavedCard;
  /** The newest first. */
  invoices: Invoice[];
}

const issueInvoice = (consumer: Consumer, held: Membership, from: string): Invoice => {
  const invoice: Invoice = {
    id: `${consumer.number}${String(held.invoices.length + 1).padStart(4, '0')}`,
    status: 'unpaid',
    from,
  };
  held.invoices.unshift(invoice);
  return invoice;
};

const settle = (held: Membership, invoice: Invoice, paidOn = dateFromNow(0)) => {
  Object.assign(invoice, { status: 'paid', paidOn, card: held.card });
  held.paidUntil = addMonths(invoice.from, 1);
};

const isOffered = (consumer: Consumer) =>
  ['US', 'AU'].includes(consumer.countryCode) && hasBought(consumer);

/** Days since the last month began, and how many months there have been. */
const HISTORIES: Partial<Record<NonNullable<Consumer['membership']>, [number, number]>> = {
  active: [12, 5],
  overdue: [3, 4],
  cancelling: [18, 3],
  cancelled: [70, 6],
};

const SEEDED_STATUS: Record<NonNullable<Consumer['membership']>, Status> = {
  active: 'active',
  approved: 'active_pending_confirmation',
  overdue: 'payment_overdue',
  cancelling: 'pending_cancellation',
  cancelled: 'user_cancelled',
  invited: 'inactive',
  refused: 'ineligible',
};

const seedMembership = (consumer: Consumer): Membership => {
  const seed = consumer.membership;
  const held: Membership = {
    status: seed ? SEEDED_STATUS[seed] : 'ineligible',
    subscribedOn: null,
    cancelledOn: null,
    paidUntil: null,
    card: walletOf(consumer).cards.at(0),
    invoices: [],
  };
  const [days, months] = (seed && HISTORIES[seed]) ?? [];
  if (days === undefined || months === undefined) return held;

  const lastMonth = dateFromNow(-days);
  held.subscribedOn = addMonths(lastMonth, 1 - months);
  for (let month = 0; month < months; month += 1) {
    const from = addMonths(held.subscribedOn, month);
    const invoice = issueInvoice(consumer, held, from);
    if (seed !== 'overdue' || month < months - 1) settle(held, invoice, from);
  }
  if (seed === 'active') held.invoices[2].status = 'refunded';
  if (seed === 'cancelling' || seed === 'cancelled') held.cancelledOn = addDays(lastMonth, 5);
  return held;
};

const heldBy = perConsumer(seedMembership);

/** The first purchase brings the offer to join, and each month a fee, or the end of what was cancelled. */
export const membershipOf = (consumer: Consumer) => {
  const held = heldBy(consumer);
  const hasRunOut = () => held.paidUntil !== null && held.paidUntil <= dateFromNow(0);
  held.card ??= walletOf(consumer).cards.at(0);
  if (held.status === 'ineligible' && !consumer.membership && isOffered(consumer))
    held.status = 'inactive';
  while (held.status === 'active' && hasRunOut())
    settle(held, issueInvoice(consumer, held, held.paidUntil!), held.paidUntil!);
  if (held.status === 'pending_cancellation' && hasRunOut()) held.status = 'user_cancelled';
  return held;
};

export const isMember = (consumer: Consumer) =>
  ['active', 'payment_overdue', 'pending_cancellation'].includes(membershipOf(consumer).status);

export const isInWaitlist = ({ membership }: Consumer) =>
  membership !== undefined && membership !== 'refused';

/** Who has left may join again: at once, or in Australia once the waiting is over. */
export const mayJoin = (consumer: Consumer) => {
  const { status } = membershipOf(consumer);
  return (
    ['inactive', 'refunded'].includes(status) ||
    (status === 'user_cancelled' && consumer.countryCode !== 'AU')
  );
};

export const rejoinDateOf = (consumer: Consumer) => {
  const { cancelledOn } = membershipOf(consumer);
  return cancelledOn && consumer.countryCode === 'AU'
    ? addMonths(cancelledOn, MONTHS_OF_WAITING)
    : null;
};

/** Refuses the change unless the membership stands where it can begin. */
const standing = (consumer: Consumer, ...allowed: Status[]) => {
  const held = membershipOf(consumer);
  if (!allowed.includes(held.status))
    throw new ApiError(409, 'invalid_status', `A membership that is ${held.status} can't do that`);
  return held;
};

const pay = (consumer: Consumer) => {
  const held = membershipOf(consumer);
  if (!mayJoin(consumer)) return;
  settle(held, issueInvoice(consumer, held, dateFromNow(0)));
  Object.assign(held, { status: 'active_pending_confirmation', cancelledOn: null });
};

export const confirm = (consumer: Consumer) =>
  Object.assign(standing(consumer, 'active_pending_confirmation'), {
    status: 'active',
    subscribedOn: dateFromNow(0),
  });

export const cancel = (consumer: Consumer) =>
  Object.assign(standing(consumer, 'active'), {
    status: 'pending_cancellation',
    cancelledOn: dateFromNow(0),
  });

export const resume = (consumer: Consumer) =>
  Object.assign(standing(consumer, 'pending_cancellation'), {
    status: 'active',
    cancelledOn: null,
  });

export const refund = (consumer: Consumer) => {
  const held = standing(consumer, 'active');
  const invoice = held.invoices.at(0);
  if (invoice) invoice.status = 'refund_pending';
  return Object.assign(held, { status: 'refunded', paidUntil: null });
};

/** For testers: the next sign-up finds nothing of this one. */
export const end = (consumer: Consumer) =>
  Object.assign(membershipOf(consumer), {
    status: 'inactive',
    subscribedOn: null,
    cancelledOn: null,
    paidUntil: null,
  });

/** For testers, whom a flag lets join without a payment. */
export const joinUnpaid = (consumer: Consumer) =>
  Object.assign(standing(consumer, 'inactive', 'refunded', 'user_cancelled'), {
    status: 'active_pending_confirmation',
    paidUntil: addMonths(dateFromNow(0), 1),
  });

export const payOverdue = (consumer: Consumer) => {
  const held = membershipOf(consumer);
  const invoice = held.invoices.find(({ status }) => status === 'unpaid');
  if (!invoice) return;
  settle(held, invoice);
  held.status = 'active';
};

/** One opening of the billing service's page. Its id is all that the page's address tells. */
interface BillingVisit {
  id: string;
  consumer: Consumer;
  /** Of the first fee. */
  payment?: 'paid' | 'declined' | 'slow';
  /** How often the app has asked for the outcome. */
  questions: number;
}

const visits = new Map<string, BillingVisit>();

export const openBilling = (consumer: Consumer) => {
  const visit: BillingVisit = { id: randomUUID(), consumer, questions: 0 };
  visits.set(visit.id, visit);
  return visit;
};

export const findVisit = (id: string) => {
  const visit = visits.get(id);
  if (!visit) throw notFound('payment');
  return visit;
};

/** A form that is sent twice pays once. */
export const takeFirstFee = (visit: BillingVisit, payment: BillingVisit['payment']) => {
  if (visit.payment && visit.payment !== 'declined') return;
  visit.payment = payment;
  if (payment === 'paid') pay(visit.consumer);
};

const QUESTIONS_UNTIL_KNOWN = 2;

export const billingStatusOf = (visit: BillingVisit) => {
  visit.questions += 1;
  if (visit.payment === 'declined') return 'Failed';
  return visit.payment === 'paid' && visit.questions > QUESTIONS_UNTIL_KNOWN
    ? 'Success'
    : 'Pending';
};

/** The app has given up waiting: the consumer gets a message once it is known. */
export const settleSlowPayments = (consumer: Consumer) => {
  const slow = [...visits.values()].find(
    visit => visit.consumer === consumer && visit.payment === 'slow',
  );
  if (!slow) return;
  slow.payment = 'paid';
  setTimeout(() => {
    pay(consumer);
    sendPush(consumer, 'MEMBERSHIP_SIGNUP_PAYMENT_APPROVED');
  }, SLOW_PAYMENT);
};
