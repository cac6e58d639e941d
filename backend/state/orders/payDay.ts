import type { Consumer } from '../consumers';
import { dateFromNow } from '../dates';
import { perConsumer } from '../perConsumer';
import { loyaltyOf } from '../rewards/loyalty';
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

/** The payments of an order placed today. All but one made today fall on the pay day, if there is one. */
export const paymentDatesOf = (consumer: Consumer) => {
  const day = payDayOf(consumer).preferredPaymentDay;
  const wait = day ? (PAY_DAYS.indexOf(day) + 1 - new Date().getUTCDay() + 7) % 7 : 0;
  const upFront = loyaltyOf(consumer).hasNothingUpFront ? [] : [0];
  return [...upFront, 14 + wait, 28 + wait, 42 + wait, 56 + wait]
    .slice(0, instalmentCountOf(consumer))
    .map(dateFromNow);
};

/** Of an order placed today. */
export const dueToday = (dates: string[], parts: number[]) =>
  dates[0] === dateFromNow(0) ? parts[0] : 0;
