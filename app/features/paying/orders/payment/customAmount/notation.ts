import { formatMoney, getCurrencySymbolByCurrency } from '#/core/i18n/money';

/** How the consumer's language writes money, so that what is typed looks like every other amount. */
export const getNotation = (currency: string) => {
  const half = formatMoney({ amount: 0.5, currency });
  return {
    symbol: getCurrencySymbolByCurrency(currency),
    isSymbolLast: half.startsWith('0'),
    separator: half.includes(',') ? (',' as const) : ('.' as const),
  };
};
