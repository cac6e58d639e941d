import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import type { OrderRecord } from '../../types';

export const getDefaultMerchantName = () =>
  `${settings.appName} ${t('orders.ordersManagement.retailer')}`;

export const merchantNameOf = (order: OrderRecord) =>
  order.merchantInfo?.name ?? getDefaultMerchantName();
