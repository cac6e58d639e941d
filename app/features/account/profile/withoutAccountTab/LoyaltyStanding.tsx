import { TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import {
  getIsEnrolled,
  getIsLoyaltyEnabled,
  getNextTier,
  getPointsToNextTier,
} from '#/features/rewards/loyalty/selectors';
import { LoyaltyProfileWidgetProgressBar } from './LoyaltyProfileWidgetProgressBar';

const openRewards = (context: string) => {
  amplitudeClient.logEventWithProps('Loyalty Program - Profile Tab Nuvra Button - Pressed', {
    context,
    isLoyaltyV2: true,
  });
  NavigationService.navigate('loyalty');
};

const PointsToNextTier = () => {
  const tier = useAppSelector(getNextTier)?.tierName;
  const points = useAppSelector(getPointsToNextTier);
  return (
    <View accessible style={[s.flx_row, s.jcsb, s.bg_gray96, s.br4, s.pa3, s.mt3]}>
      <LMText
        I18nId="loyaltyV2.status.pointsTo"
        interpolationValues={{ tier }}
        style={[s.f6, s.b]}
      />
      <LMText style={s.f6}>{Math.max(points ?? 0, 0)}</LMText>
    </View>
  );
};

/** Under the name: how far the consumer has come in the loyalty program. */
export const LoyaltyStanding = () => {
  const isEnabled = useAppSelector(getIsLoyaltyEnabled);
  const isEnrolled = useAppSelector(getIsEnrolled);
  if (!isEnabled) return null;
  return (
    <View style={[s.mh3, s.mt3]}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => openRewards('Progress Bar V2 Title')}
        style={[s.flx_row, s.aic, s.jcsb, s.pv2]}
      >
        <LMText I18nId="consumer.profileTab.loyalty" style={[s.f5, s.b]} />
        <ChevronIconThin size={16} />
      </TouchableOpacity>
      <LoyaltyProfileWidgetProgressBar onPress={() => openRewards('Progress Bar V2')} />
      {isEnrolled ? <PointsToNextTier /> : null}
    </View>
  );
};
