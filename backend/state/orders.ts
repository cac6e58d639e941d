import { ApiError, notFound } from '../errors';
import type { Consumer } from './consumers';
import { dateFromNow, timeFromNow } from './dates';
import { seedOrders } from './orderSeeds';
import { perConsumer } from './perConsumer';
import type { Store } from './stores';
import type { PaymentMethodType } from './wallet';

interface ScheduleEvent {
  type: string;
  created: string;
  /** Cents, as every amount of the state. */
  amount: number;
  description: string;
}

export interface Instalment {
  id: number;
  dueDate: string;
  amount: number;
  paid: number;
  /** On its way from a bank account. */
  pending: number;
  refunded: number;
  events: ScheduleEvent[];
}

export interface OrderPayment {
  method: PaymentMethodType;
  id?: string | number;
  token?: string;
  cardBrand?: string;
  maskedPan?: string;
  issuingBank?: string;
  numberMask?: string;
}

export interface Order {
  id: number;
  orderDate: string;
  store: Store;
  channel: 'ONLINE' | 'IN_STORE_CARD';
  source: 'MERCHANT' | 'SINGLE_USE_CARD' | 'POS_CARD';
  /** Pay in four, or a monthly plan. */
  paymentType: 'PBI' | 'PCL';
  items: { id: number; name: string; quantity: number }[];
  payment: OrderPayment;
  instalments: Instalment[];
  isAutopayOff: boolean;
  isReturning: boolean;
}

export const ordersOf = perConsumer((consumer): Order[] => seedOrders(consumer));

export const owedOf = ({ amount, paid, pending, refunded }: Instalment) =>
  Math.max(amount - paid - pending - refunded, 0);

const total = (numbers: number[]) => numbers.reduce((sum, number) => sum + number, 0);

export const totalOf = ({ instalments }: Order) => total(instalments.map(({ amount }) => amount));

export const orderOwed = ({ instalments }: Order) => total(instalments.map(owedOf));

export const isActive = (order: Order) => orderOwed(order) > 0;

export const isOverdue = (instalment: Instalment) =>
  owedOf(instalment) > 0 && instalment.dueDate < dateFromNow(0);

export const findOrder = (consumer: Consumer, id: string | number) => {
  const order = ordersOf(consumer).find(held => String(held.id) === String(id));
  if (!order) throw notFound('order');
  return order;
};

export const findInstalment = (consumer: Consumer, id: string | number) => {
  for (const order of ordersOf(consumer)) {
    const instalment = order.instalments.find(held => String(held.id) === String(id));
    if (instalment) return { order, instalment };
  }
  throw notFound('payment schedule');
};

/** Newest first. */
export const addOrder = (consumer: Consumer, build: (id: number) => Order) => {
  const orders = ordersOf(consumer);
  const order = build((orders[0]?.id ?? consumer.number * 1000) + 1);
  orders.unshift(order);
  return order;
};

export interface Payment {
  instalment: Instalment;
  amount: number;
}

/** Spreads an amount over what an order still owes, next due first. */
export const spread = (order: Order, amount: number): Payment[] => {
  if (!(amount > 0)) throw new ApiError(422, 'invalid_amount');
  if (amount > orderOwed(order)) throw new ApiError(412, 'precondition_failed');
  let left = amount;
  return order.instalments.flatMap(instalment => {
    const part = Math.min(owedOf(instalment), left);
    left -= part;
    return part > 0 ? [{ instalment, amount: part }] : [];
  });
};

export const settle = (payments: Payment[], method: PaymentMethodType, description: string) => {
  const isBank = method === 'ACH_BANK_ACCOUNT';
  const cardEvent =
    method === 'TINDLE_PAY' ? 'TINDLE_INSTALLMENT_PAYMENT' : 'CARD_INSTALMENT_PAYMENT';
  for (const { instalment, amount } of payments) {
    instalment[isBank ? 'pending' : 'paid'] += amount;
    instalment.events.push({
      type: isBank ? 'ACH_BANK_PAYMENT_PENDING' : cardEvent,
      created: timeFromNow(0),
      amount,
      description,
    });
  }
};
