import { View, type ViewStyle } from 'react-native';

import { getFriendlyPlatformName } from '#/core/helpers/platform';
import { MembershipSignUpImage } from '#/core/images/membership/signUp';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';

const strip: ViewStyle = { height: sizes.h4 + sizes.h3, overflow: 'hidden' };
const lifted: ViewStyle = { marginTop: -sizes.h2 };
const PICTURE_HEIGHT = sizes.h4 + sizes.h3 + 2 * sizes.h2;

const openSignUp = () => NavigationService.navigate('membershipSignUpScreen');

/** Offers the membership on the account tab. */
export const MembershipCard = () => (
  <View style={[s.bg_white, s.br4, s.of_hidden]} testID="membershipCard">
    <View style={strip}>
      <MembershipSignUpImage height={PICTURE_HEIGHT} style={lifted} />
    </View>
    <View style={[s.flx_row, s.aic, s.pa3]}>
      <View style={[s.flx_i, s.mr3]}>
        <LMText accessibilityRole="header" I18nId="membership.card.title" style={[s.f5, s.b]} />
        <LMText
          I18nId="membership.card.description"
          interpolationValues={{ platform: getFriendlyPlatformName() }}
          style={[s.f6, s.gray40]}
        />
      </View>
      <LMButton
        type="primary-dark"
        semiRounded
        small
        I18nId="membership.card.cta"
        onPress={openSignUp}
      />
    </View>
  </View>
);
