import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import {
  getCurrentPoints,
  getIsEnrolled,
  getIsLoyaltyEnabled,
} from '#/features/rewards/loyalty/selectors';
import { ConsumerName } from '../components/ConsumerName';
import { getInitials } from '../getInitials';

const circle = { width: sizes.w3, height: sizes.w3, borderRadius: sizes.w3 / 2 };

const MemberPoints = () => {
  const points = useAppSelector(getCurrentPoints);
  const isMember = useAppSelector(state => getIsLoyaltyEnabled(state) && getIsEnrolled(state));
  if (!isMember) return null;
  return (
    <View style={[s.flx_row, s.aic, s.mb1]}>
      <View style={[s.bg_black, s.br5, s.ph2, s.mr2]}>
        <LMText I18nId="consumer.profileTab.loyaltyMember" style={[s.f8, s.b, s.white]} />
      </View>
      <LMText I18nId="loyaltyV2.status.points" interpolationValues={{ points }} style={s.f7} />
    </View>
  );
};

export const ProfileHeaderV1 = () => {
  const initials = useAppSelector(getInitials);
  return (
    <View style={[s.flx_row, s.aic, s.mh3, s.mt2]}>
      <View style={[s.flx_i, s.mr3]}>
        <MemberPoints />
        <ConsumerName
          accessibilityRole="header"
          adjustsFontSizeToFit
          allowFontScaling={false}
          semibold={false}
          numberOfLines={1}
          style={[s.f1, s.b]}
        />
      </View>
      <View aria-hidden style={[s.aic, s.jcc, s.bg_gray90, circle]}>
        <LMText maxFontSizeMultiplier={1} style={[s.f4, s.b]}>
          {initials}
        </LMText>
      </View>
    </View>
  );
};
