/*
 * Builds the two inputs of the wallet's sheet: who is paid, with which networks, country and
 * currency, and what the sheet says. The first comes from the state; the second depends on the
 * purpose and takes one of three forms: a single amount, the next of several instalments, or a
 * bare authorisation of zero.
 */
import { settings } from '#/core/config/settings';
import { CURRENCY_CODE_BY_COUNTRY_CODE } from '#/core/constants/currencies';
import { LUMORA_SUPPORTED_PAYMENT_NETWORKS_FOR_APPLE_PAY } from '#/core/constants/payments';
import { roundToCents } from '#/core/i18n/cents';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import type { Money, MoneyText } from '#/core/i18n/money';
import type { RootState } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import type {
  ApplePayMethodData,
  ApplePayPaymentDetails,
} from '#/platform/paying/applePayHelper.types';
import { getApplePayMerchantIdentifier } from './selectors';
import type { OwingSchedule, SheetPurpose } from './types';

export const getMethodData = (state: RootState): ApplePayMethodData => ({
  merchantIdentifier: getApplePayMerchantIdentifier(state),
  supportedNetworks: LUMORA_SUPPORTED_PAYMENT_NETWORKS_FOR_APPLE_PAY,
  countryCode: getCountryCode(state),
  currencyCode: CURRENCY_CODE_BY_COUNTRY_CODE[getCountryCode(state)],
});

/**
 * Array.isArray alone doesn't narrow a readonly array out of the union, hence the explicit type
 * guard.
 */
const isList = (value: unknown): value is readonly OwingSchedule[] => Array.isArray(value);

/**
 * A missing amount becomes NaN and is refused along with a missing currency, so the sheet never
 * shows a made-up figure. The text has no padding: 12.5 gives "12.5", not "12.50".
 */
const toSheetAmount = (money?: Money | MoneyText | null) => {
  const value = roundToCents(money?.amount ?? NaN);
  if (!money?.currency || !Number.isFinite(value)) throw new Error('The amount is not known');
  return { currency: money.currency, value: String(value) };
};

/** What the sheet says. Throws where it would ask to confirm an amount that isn't known. */
export const getPaymentDetails = (
  { paymentType, paymentSchedules: payable }: SheetPurpose,
  { countryCode, currencyCode }: Pick<ApplePayMethodData, 'countryCode' | 'currencyCode'>,
): ApplePayPaymentDetails => {
  const appName = settings.appName.toUpperCase();
  const schedules = isList(payable) ? payable : [];
  // The item and the total share one amount, so the two can't disagree on the sheet.
  const details = (
    label: string,
    amount: { currency: string; value: string },
    totalLabel = t('cards.applePayPaymentSheetCorporateName', { appName }),
  ) => ({
    id: t('cards.applePayPaymentSheetId', { appName: appName.toLowerCase() }),
    displayItems: [{ label, amount }],
    total: { label: totalLabel, amount },
  });

  if (paymentType === 'ORDER' && schedules.length === 0) {
    // An empty list gives null here, so an order with nothing payable throws instead of showing
    // zero.
    const single = isList(payable) ? null : payable;
    const money = single && 'summary' in single ? single.summary.owed : single;
    return details(t('cards.applePayPaymentSheetPay', { appName }), toSheetAmount(money));
  }
  if (paymentType === 'ORDER_PAYMENT_CHANGE' && schedules.length > 0) {
    // The first entry is taken as the next payment and nothing is sorted here, so the caller's
    // order matters. With 25 and then 26 owing, the label counts 2 payments and the amount is 25.
    const [next] = schedules;
    const pattern = countryCode === 'US' ? 'MM/DD/YY' : 'DD/MM/YY';
    // A schedule without a due date is shown with today's date.
    const dueDate = dateFormatter.formatAs(next.dueDate ?? new Date(), pattern);
    return details(
      t('cards.applePayPaymentSheetRemaining', { amountOfRemainingPayments: schedules.length }),
      toSheetAmount(next.originalAmount),
      t('cards.applePayPaymentSheetNextPaymentDate', { appName, dueDate }),
    );
  }
  // Reached by any other purpose, such as an ORDER with a list of schedules. No money comes with
  // it, so the currency is that of the consumer's country.
  return details(t('cards.applePayPaymentSheetAuth'), { currency: currencyCode, value: '0.00' });
};
