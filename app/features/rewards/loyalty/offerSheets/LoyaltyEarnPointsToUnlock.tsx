import { type StyleProp, View, type ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { getMissingPointsToUnlock } from '../offers/offerTexts';
import type { LoyaltyOffer } from '../types';

interface Props {
  offer: LoyaltyOffer;
  style?: StyleProp<ViewStyle>;
}

export const LoyaltyEarnPointsToUnlock = ({ offer, style }: Props) => (
  <View style={[s.aic, s.jcc, s.bg_gray80, s.br4, s.pa3, style]}>
    <LMText numberOfLines={2} style={[s.f5, s.b, s.gray40, s.tc]}>
      {getMissingPointsToUnlock(offer.pointsEarnedTowardNextOffer, offer.totalPointsForNextOffer)}
    </LMText>
  </View>
);
