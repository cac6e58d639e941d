import { type Instalment, isOverdue, type Order, owedOf, sumOver } from './ledger';

/** A month's interest isn't earned before its instalment is due. A down payment bears none. */
const unearnedInterest = ({ loan, instalments }: Order, instalment: Instalment) => {
  if (!loan || isOverdue(instalment)) return 0;
  const months = instalments.slice(loan.hasDownPayment ? 1 : 0);
  const share = months.includes(instalment) ? Math.floor(loan.interest / months.length) : 0;
  return share < owedOf(instalment) ? share : 0;
};

/** What pays a monthly plan off today. */
export const payoutOf = (order: Order) =>
  sumOver(order, instalment => owedOf(instalment) - unearnedInterest(order, instalment));

/** Takes the unearned interest off a plan, so that it owes its payout amount. */
export const forgiveInterest = (order: Order) => {
  const saved = order.instalments.map(instalment => unearnedInterest(order, instalment));
  order.instalments.forEach((instalment, index) => {
    instalment.amount -= saved[index];
    if (order.loan) order.loan.interest -= saved[index];
  });
};
