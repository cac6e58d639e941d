import { formatMoney, type MoneyToShow } from '#/core/i18n/money';

/** Without cents where there are none: "$10", "$7.50". */
export const formatReward = (money: MoneyToShow) =>
  formatMoney(money, Number.isInteger(Number(money.amount)));
