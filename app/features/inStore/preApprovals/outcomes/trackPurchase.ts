import { floodlightPurchaseCountryCode } from '#/core/analytics/eventTables';
import { analyticsTracker } from '#/core/analytics/facade';
import { getIdfaFromDevice } from '#/core/config/deviceFacts';
import { asApiError } from '#/core/errors/asApiError';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { call, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { logSocialPurchase } from '#/platform/measuring/socialEvents';
import type { ApprovedOrder } from '../types';

export function* trackPurchase(order: Partial<ApprovedOrder>): Saga {
  const country = yield* select(getCountryCode);
  const value = order.orderAmount?.amount || 0;
  const currency = order.orderAmount?.currency || 0;

  if (floodlightPurchaseCountryCode[country]) {
    try {
      yield* call(apiEndpoints.floodlightPurchase, country, yield* call(getIdfaFromDevice), order);
      const transaction_id = String(order.id ?? order.orderId ?? '') || 0;
      analyticsTracker.fbTrackEvent('gtag_in_store_sale', { value, transaction_id, currency });
    } catch (error) {
      const { message, error: status } = asApiError(error);
      analyticsTracker.fbTrackEvent('metric_create_pre_approval_flow', {
        metric: `floodlight_app_install_${message ?? status}`,
      });
    }
  }
  logSocialPurchase(Number(value), String(currency), { merchantName: order.merchantName ?? '' });
}
