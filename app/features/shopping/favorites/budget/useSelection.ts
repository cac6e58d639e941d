import { useCallback, useState } from 'react';

import { sumAmounts } from '#/core/i18n/cents';
import { formatNumberAsMoney } from '#/core/i18n/money';
import { useAppSelector } from '#/core/state/hooks';
import { getCountryCode } from '#/features/account/consumer/selectors';
import type { FavoriteProduct } from '../productFromFavorite';

export interface SelectedTotal {
  amount: number;
  formattedAmount: string | null;
}

/** The ticked products and what they cost. Currencies are added as they are; the ticks end with budgeting mode. */
export const useSelection = (products: FavoriteProduct[], isBudgetingMode: boolean) => {
  const country = useAppSelector(getCountryCode);
  const [ids, setIds] = useState<string[]>([]);
  if (!isBudgetingMode && ids.length > 0) setIds([]);

  const toggle = useCallback(
    (id: string) =>
      setIds(held => (held.includes(id) ? held.filter(other => other !== id) : [...held, id])),
    [],
  );

  const selected = products.filter(({ id }) => ids.includes(id));
  const amount = sumAmounts(selected.map(({ price }) => price || 0));
  const total: SelectedTotal = { amount, formattedAmount: formatNumberAsMoney(amount, country) };
  const currencies = new Set(selected.map(({ currencyCode }) => currencyCode).filter(Boolean));
  return { ids, toggle, count: selected.length, total, hasMultipleCurrencies: currencies.size > 1 };
};
