/*
 * Text for a personal account page that sums up spending power, money owed, carbon offset,
 * referrals and promotions.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The zero, one and other keys choose wording by count. For orders.subHeading the count is days
 * until the payment is due: 0 gives 'today', 1 gives 'tomorrow' and 3 gives 'in 3 days'. An
 * overdue payment therefore needs subHeadingOverdue, not a negative count. In promotions.heading
 * the same keys count active promotions, and only other prints the number through {{count}}.
 */
export const myLumora: LocaleTable = {
  payin4AvailableToSpend: 'Pay in 4 Available to spend',
  availableToSpend: 'Available to spend',
  hello: 'Hi {{firstName}}',
  doMore: 'Do more with {{appName}}',
  header: {
    title: 'My {{appName}}',
  },
  orders: {
    title: 'Orders',
    heading: 'Total you owe {{totalOwed}}',
    subHeading: {
      zero: 'Your next payment of <b>{{nextPayment}}</b> is due <b>today</b>',
      one: 'Your next payment of <b>{{nextPayment}}</b> is due <b>tomorrow</b>',
      other: 'Your next payment of <b>{{nextPayment}}</b> is due in <b>{{count}} days</b>',
    },
    subHeadingOverdue: 'You have an overdue payment',
    activeOrders: '{{activeOrders}} active',
    noActiveOrders: {
      heading: 'Total you owe {{totalOwed}}',
      subHeading: 'You don’t have any active orders',
      cta: 'Shop now',
    },
  },
  carbonOffset: {
    title: 'Carbon Offset',
    heading: 'Offset your CO2 emissions',
    subHeading: 'Your current emissions estimate',
  },
  referFriend: {
    title: 'Invite a friend, get {{advocatePromo}} off',
    description: "Share your code with friends and you'll both save.",
  },
  promotions: {
    title: 'Promotions',
    pill: '{{activePromos}} active',
    heading: {
      zero: 'You have no active promotions',
      one: 'You have 1 active promotion',
      other: 'You have {{count}} active promotions',
    },
    active: {
      subHeading: 'See active promos',
    },
    none: {
      subHeading: 'New promotions will appear here when they become available',
      button: 'Enter promo code',
    },
  },
};
