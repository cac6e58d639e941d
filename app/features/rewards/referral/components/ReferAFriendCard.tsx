import { TouchableOpacity, View } from 'react-native';

import { ChevronIcon } from '#/core/icons/ChevronIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { openReferral } from '../openReferral';
import { useReferralAmounts } from '../useReferralAmounts';
import { GiftTile } from './GiftTile';

/** The referral on the account tab. */
export const ReferAFriendCard = () => {
  const amounts = useReferralAmounts();
  return (
    <View style={[s.bg_white, s.br4]}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={openReferral.fromAccountCard}
        style={[s.flx_row, s.aic, s.pa3]}
        testID="referAFriendCard"
      >
        <LMText
          I18nId="referralToFriendV2.advocateOff"
          interpolationValues={amounts}
          style={[s.f4, s.b, s.flx_i, s.mr2]}
        />
        <ChevronIcon />
      </TouchableOpacity>
      <View style={[s.flx_row, s.aic, s.ph3, s.pb3]}>
        <GiftTile />
        <LMText
          I18nId="referralToFriendV2.header"
          interpolationValues={amounts}
          style={[s.f6, s.flx_i, s.ml3]}
        />
      </View>
    </View>
  );
};
