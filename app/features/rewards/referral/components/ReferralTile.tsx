import { TouchableOpacity, type ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { openReferral } from '../openReferral';
import { useReferralAmounts } from '../useReferralAmounts';

const tile: ViewStyle = { borderRadius: 12, minHeight: 88 };

/** The referral on the profile tab. */
export const ReferralTile = () => {
  const amounts = useReferralAmounts();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={openReferral.fromProfileTile}
      style={[s.bg_gray96, s.jcc, s.pa3, s.mb3, tile]}
      testID="referralTile"
    >
      <LMText
        I18nId="referralToFriendV2.advocateOff"
        interpolationValues={amounts}
        style={[s.f6, s.b]}
      />
      <LMText
        I18nId="referralToFriendV2.header"
        interpolationValues={amounts}
        style={[s.f7, s.gray50, s.mt1]}
      />
    </TouchableOpacity>
  );
};
