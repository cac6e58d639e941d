import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

/** Marks the preferred payment method in a list. */
export const PreferredBadge = ({ label }: { label: string }) => (
  <View style={[s.bg_black, s.br2, s.ph2]}>
    <LMText style={[s.f8, s.b, s.white]}>{label}</LMText>
  </View>
);
