import { Dimensions, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { inviteGuest } from '#/core/navigation/inviteGuest';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { PayLaterPicture } from './PayLaterPicture';

interface Props {
  analytics?: { context?: string; listPosition?: number };
  style?: StyleProp<ViewStyle>;
}

const shadow: ViewStyle = { boxShadow: '0 2px 10px rgba(0, 0, 0, 0.26)' };
const pictureBox: ViewStyle = { height: Dimensions.get('window').width / 2 };

/** Invites a guest to create an account. */
export const WhatIsLumora = ({ analytics, style }: Props) => {
  const open = () => {
    amplitudeClient.logEventWithProps('ShopDirectory - Guest Feed - Education Tile Click', {
      ...analytics,
    });
    inviteGuest();
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.85}
      onPress={open}
      style={[s.bg_white, s.br4, s.mh3, s.mb3, shadow, style]}
      testID="whatIsLumora"
    >
      <View aria-hidden style={[s.br4, s.br__top, s.of_hidden, pictureBox]}>
        <PayLaterPicture />
      </View>
      <View style={s.pa3}>
        <LMText I18nId="guest.whatIsLumora.header" style={[s.b, s.f4]} />
        <LMText I18nId="guest.whatIsLumora.description" style={[s.f6, s.gray40, s.mt1]} />
      </View>
    </TouchableOpacity>
  );
};
