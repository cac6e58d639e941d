import { t } from '#/core/i18n/I18n';
import {
  extractGhostCardMerchantConfig,
  type GhostCardMerchantConfigs as MerchantConfigs,
} from '#/features/shopping/singleUseCard/merchant';
import { OrderChannel, OrderSource, PaymentType } from './orderEnums';
import type { OrderRecord } from './types';

type MaybeOrder = OrderRecord | null | undefined;

const HOUR = 3_600_000;

const owedOf = (order: MaybeOrder) => order?.orderSummary?.owed?.amount ?? NaN;

export const owesNothing = (order: MaybeOrder) => owedOf(order) === 0;

/** The test for "ACTIVE" or "INACTIVE" orders. Any other name lets all pass. */
export const filter = (name?: string): ((order: MaybeOrder) => boolean) => {
  if (name === 'ACTIVE') return order => owedOf(order) > 0;
  if (name === 'INACTIVE') return order => owedOf(order) <= 0;
  return () => true;
};

export const isGhostCardOrder = (order: Pick<OrderRecord, 'source'> | null | undefined) =>
  order?.source === OrderSource.SINGLE_USE_CARD;

export const isInStoreOrder = (order: MaybeOrder) => order?.source === OrderSource.POS_CARD;

type NamedOrder = Pick<OrderRecord, 'id' | 'channel' | 'source'>;

const prefixOf = (order: NamedOrder) => {
  if (isGhostCardOrder(order)) return t('orders.orderNumberPrefix.onlineGhostCard');
  return order.channel === OrderChannel.ONLINE || order.channel === OrderChannel.MONEY
    ? t('orders.orderNumberPrefix.online')
    : t('orders.orderNumberPrefix.instore');
};

/** "Online # 1001" */
export const number = (order: MaybeOrder) => (order ? `${prefixOf(order)} # ${order.id}` : '');

/** "ONLINE # 1001" */
export const title = (order: NamedOrder | null | undefined) =>
  order ? `${prefixOf(order).toUpperCase()} # ${order.id}` : '';

export const checkHasDeferredPaymentSchedules = (
  schedules?: readonly { dueDate?: unknown }[] | null,
) => schedules?.every(({ dueDate }) => dueDate === null) ?? false;

const configOf = (order: MaybeOrder, configs: MerchantConfigs) =>
  extractGhostCardMerchantConfig(order?.merchantInfo?.id, configs);

const hasGhostCardMatchingMerchantId = (order: MaybeOrder, configs: MerchantConfigs) =>
  !!configOf(order, configs)?.loadOrderDetails;

export const hasGhostCardTransactionDetails = (order: MaybeOrder, configs: MerchantConfigs) =>
  isGhostCardOrder(order) && hasGhostCardMatchingMerchantId(order, configs);

export const isGhostCardPendingOrder = (order: MaybeOrder, configs: MerchantConfigs) => {
  if (!order || !isGhostCardOrder(order)) return false;
  const hours = Number(configOf(order, configs)?.finalizedOrderDelayHours) || 0;
  return hours !== 0 && Number(order.orderDate) + hours * HOUR > Date.now();
};

export const isOptionEnabledForPaymentType = <Value>(
  order: MaybeOrder,
  forMonthlyPlan: Value,
  forPayInFour: Value,
) => (order?.paymentType === PaymentType.PCL ? forMonthlyPlan : forPayInFour);

export const isDisputesEnabledOrder = (
  order: MaybeOrder,
  canDispute: unknown,
  forMonthlyPlan: boolean,
  forPayInFour: boolean,
) => !!order && !!canDispute && isOptionEnabledForPaymentType(order, forMonthlyPlan, forPayInFour);

export const orderHelpers = {
  filter,
  title,
  number,
  checkHasDeferredPaymentSchedules,
  isGhostCardOrder,
  hasGhostCardMatchingMerchantId,
  hasGhostCardTransactionDetails,
  isGhostCardPendingOrder,
  isOptionEnabledForPaymentType,
  isInStoreOrder,
  isDisputesEnabledOrder,
};
