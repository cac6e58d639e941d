import { logSocialPurchase } from '../../../platform/measuring/socialEvents';
import { floodlightPurchaseCountryCode } from '../../analytics/eventTables';
import { analyticsTracker } from '../../analytics/facade';
import { getIdfaFromDevice } from '../../config/deviceFacts';
import { getCountryCode } from '../../consumer/selectors';
import { asApiError } from '../../errors/asApiError';
import { apiEndpoints } from '../../requests/apiEndpoints';
import { call, select } from '../../state/effects';
import type { Saga } from '../../state/types';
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
