import { settings } from '#/core/config/settings';
import { type CountryCode, DEFAULT_COUNTRY_CODES_BY_REGION } from '#/core/constants/regions';
import { toCents } from '#/core/i18n/cents';
import { formatNumberAsMoney } from '#/core/i18n/money';

/** Equal shares, rounded down; the last takes the cents that are left. The back-end splits a real order. */
export const calculatePaymentAmounts = (
  amount: number,
  countryCode: CountryCode = DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion],
  count = 4,
) => {
  const total = toCents(amount);
  const share = Math.floor(total / count);
  return Array.from(
    { length: count },
    (_none, index) =>
      formatNumberAsMoney((index < count - 1 ? share : total - share * index) / 100, countryCode) ??
      '',
  );
};
