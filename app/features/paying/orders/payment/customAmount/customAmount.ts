import { t } from '#/core/i18n/I18n';
import { formatMoney, type Money } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { navigateToOrderPayment } from '../../actions';
import { title } from '../../orderHelpers';
import type { OrderRecord } from '../../types';
import { getPayable } from '../paymentHelpers';

/** For pay in four. What can be paid of a monthly plan stands in `monthlyPlan/PaymentOptions.ts`. */
export const MINIMUM = 0.01;

export const getMaximum = (order: OrderRecord): Money =>
  getPayable(order) ?? { amount: 0, currency: 'AUD' };

export const outOfBoundsText = (maximum: Money) =>
  t('orders.partialPayment.paymentError', {
    minError: formatMoney({ ...maximum, amount: MINIMUM }),
    maxError: formatMoney(maximum),
  });

/** Names the amount only where it can be confirmed. */
export const confirmAmountText = (money: Money | undefined) =>
  money
    ? t('orders.confirmAmountMoney', { amount: formatMoney(money) })
    : t('orders.confirmAmount');

export const openConfirmation = (order: OrderRecord, paymentSchedule: Money) =>
  NavigationService.dispatch(
    navigateToOrderPayment({
      backTitle: title(order),
      paymentSchedule,
      paymentType: 'PARTIAL',
      order,
    }),
  );
