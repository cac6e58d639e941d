import { amplitudeClient } from '#/core/analytics/facade';
import { getLumoraCardEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import { title } from '../../orderHelpers';
import type { OrderRecord } from '../../types';
import { merchantNameOf } from './merchantName';

/** Opens the order of a row. */
export const selectOrder = (order: OrderRecord, orderPaid: boolean, nuvraEligible?: boolean) => {
  const { paymentType } = order;
  amplitudeClient.logEventWithProps('Orders - Order Row Selected - V2', {
    store: merchantNameOf(order),
    nuvraEligible,
    paymentType,
  });
  NavigationService.navigate('orderMain', {
    backTitle: title(order),
    orderId: order.id,
    isLumoraCardEnabled: getLumoraCardEnabled(getStore().getState()),
    orderPaid,
    logParams: { paymentType },
  });
};
