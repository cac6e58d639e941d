import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { MembershipManagementButton } from '#/features/rewards/membership/components/MembershipManagementButton';
import { HowItWorksButton } from './HowItWorksButton';

export const CardHeading = ({ isActiveMember }: { isActiveMember: boolean }) => (
  <View style={[s.flx_row, s.aic, s.ph3, s.pv2]}>
    <LMText
      accessibilityRole="header"
      I18nId={
        isActiveMember
          ? 'POS.card.lumoraCard.availToSpend.headingCrestCard'
          : 'POS.card.lumoraCard.availToSpend.headingLMCard'
      }
      style={[s.flx_i, s.b, s.f4, s.mr2]}
    />
    {isActiveMember ? <MembershipManagementButton /> : <HowItWorksButton />}
  </View>
);
