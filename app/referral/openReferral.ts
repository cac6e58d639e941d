import { amplitudeClient } from '../analytics/facade';
import { NavigationService } from '../navigation/NavigationService';

const TILE = 'app account tile';
const ACCOUNT = 'app account';

const openFrom = (type: string, source: string) => () => {
  amplitudeClient.logEventWithProps('F2F_placement', { type });
  NavigationService.navigate('referral', { source });
};

/** By the place whose press they count. */
export const openReferral = {
  fromAccountCard: openFrom(TILE, ACCOUNT),
  fromProfileTile: openFrom(TILE, TILE),
  fromProfileRow: openFrom(ACCOUNT, ACCOUNT),
};
