import { type StyleProp, View, type ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  I18nId: string;
  style?: StyleProp<ViewStyle>;
}

export const MembershipBadge = ({ I18nId, style }: Props) => (
  <View style={[s.asfs, s.bg_black, s.br2, s.ph2, s.pv1, style]}>
    <LMText I18nId={I18nId} style={[s.f8, s.b, s.white]} />
  </View>
);
