import { createSelector } from 'reselect';

import { getIsGuest } from '../device/selectors';
import { getLumoraCardEnabled, getMyLumoraTabEnabled } from '../featureFlags/selectors';
import { getIsLoyaltyEnabled } from '../loyalty/selectors';
import type { TabName } from '../navigation/routeParams';

/** Route names of the tabs that this consumer has. */
export const getAvailableTabs = createSelector(
  [getIsGuest, getLumoraCardEnabled, getIsLoyaltyEnabled, getMyLumoraTabEnabled],
  (isGuest, hasCard, hasLoyalty, hasMyLumoraTab): TabName[] => [
    'stores',
    ...(isGuest || hasMyLumoraTab ? [] : (['ordersManagement'] as const)),
    ...(hasCard ? (['walletTab'] as const) : []),
    ...(hasLoyalty ? (['loyalty'] as const) : []),
    ...(hasMyLumoraTab ? (['myLumoraTab'] as const) : []),
  ],
);
