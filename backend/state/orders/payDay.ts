import type { Consumer } from '../consumers';
import { dateFromNow } from '../dates';
import { perConsumer } from '../perConsumer';
import { instalmentCountOf } from './instalmentCount';
import { hasBought } from './orders';

export const PAY_DAYS = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'];

/** Not for who has yet to buy something, nor for the two accounts that are in trouble. */
export const payDayOf = perConsumer(consumer => ({
  get isEligible() {
    return hasBought(consumer) && !['late-payment', 'hardship'].includes(consumer.behaviour ?? '');
  },
  preferredPaymentDay: null as string | null,
}));

/** The payments of an order placed today. All but the first fall on the pay day, if there is one. */
export const paymentDatesOf = (consumer: Consumer) => {
  const day = payDayOf(consumer).preferredPaymentDay;
  const wait = day ? (PAY_DAYS.indexOf(day) + 1 - new Date().getUTCDay() + 7) % 7 : 0;
  return [0, 14 + wait, 28 + wait, 42 + wait]
    .slice(0, instalmentCountOf(consumer))
    .map(dateFromNow);
};
