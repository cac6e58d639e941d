import type { Store } from '../../../shop/stores';
import { deliveryAddressOf } from '../../account/addresses';
import type { Consumer } from '../../consumers';
import { addDays, dateFromNow, timeFromNow } from '../../dates';
import { splitEvenly } from '../../money';
import { instalmentCountOf } from '../instalmentCount';
import type { Instalment, Order } from '../ledger';
import { itemsOf } from './goods';

export const newInstalment = (
  orderId: number,
  index: number,
  amount: number,
  dueDate: string | null,
): Instalment => ({
  id: orderId * 100 + index + 1,
  dueDate,
  amount,
  lateFee: 0,
  waived: 0,
  paid: 0,
  pending: 0,
  refunded: 0,
  events: [],
});

/** Without a first date they are deferred. */
export const newInstalments = (
  consumer: Consumer,
  orderId: number,
  cents: number,
  firstDueDate: string | null,
  split = splitEvenly,
) =>
  split(cents, instalmentCountOf(consumer)).map((amount, index) =>
    newInstalment(orderId, index, amount, firstDueDate && addDays(firstDueDate, index * 14)),
  );

export const newOrder = (
  consumer: Consumer,
  id: number,
  store: Store,
  fields: Pick<Order, 'instalments' | 'payment'> & Partial<Order>,
): Order => ({
  id,
  orderDate: dateFromNow(0),
  placedAt: timeFromNow(0),
  store,
  channel: 'ONLINE',
  source: 'MERCHANT',
  paymentType: 'PBI',
  // A purchase by card tells us the amount and no more.
  items:
    (fields.source ?? 'MERCHANT') === 'MERCHANT'
      ? itemsOf(consumer, store, fields.hasGiftCard)
      : [],
  sentTo: deliveryAddressOf(consumer),
  isAutopayOff: false,
  isReturning: false,
  ...fields,
});
