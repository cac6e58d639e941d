import { createSelector } from 'reselect';

import { getLumoraCardEnabled, getMyLumoraTabEnabled } from '#/core/featureFlags/selectors';
import type { TabName } from '#/core/navigation/routeParams';
import { getIsLoyaltyEnabled } from '#/features/rewards/loyalty/selectors';
import { getIsGuest } from '#/features/service/device/selectors';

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
