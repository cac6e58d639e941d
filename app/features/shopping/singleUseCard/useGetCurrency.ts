import { useCallback } from 'react';

import { CURRENCY_CODE_BY_COUNTRY_CODE } from '#/core/constants/currencies';
import { useAppSelector } from '#/core/state/hooks';
import { getCountryCode } from '#/features/account/consumer/selectors';

/** The currency that a page names, or else the consumer's own. */
export const useGetCurrency = () => {
  const country = useAppSelector(getCountryCode);
  return useCallback(
    (currency?: string | null): string =>
      currency?.trim() ? currency : CURRENCY_CODE_BY_COUNTRY_CODE[country],
    [country],
  );
};
