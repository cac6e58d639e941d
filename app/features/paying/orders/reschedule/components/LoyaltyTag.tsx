import { type StyleProp, View, type ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

const SMALL: ViewStyle = { borderRadius: 14, paddingVertical: 2 };
const REGULAR: ViewStyle = { borderRadius: 8, paddingVertical: 5 };

interface Props {
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const LoyaltyTag = ({ small = false, style }: Props) => (
  <View style={[s.ph2, s.bg_primary, small ? SMALL : REGULAR, style]}>
    <LMText I18nId="loyaltyV2.title" style={[s.f8, s.b, s.tc]} />
  </View>
);
