import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';

const {
  F2F_PLACEMENT_TITLE,
  F2F_PLACEMENT_APPACCOUNT: ACCOUNT,
  F2F_PLACEMENT_APPACCOUNT_TILE: TILE,
} = analyticsEventNames;

const openFrom = (type: string, source: string) => () => {
  amplitudeClient.logEventWithProps(F2F_PLACEMENT_TITLE, { type });
  NavigationService.navigate('referral', { source });
};

/** By the place whose press they count. */
export const openReferral = {
  fromAccountCard: openFrom(TILE, ACCOUNT),
  fromProfileTile: openFrom(TILE, TILE),
  fromProfileRow: openFrom(ACCOUNT, ACCOUNT),
};
