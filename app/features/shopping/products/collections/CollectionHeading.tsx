import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export const CollectionHeading = ({ title, count }: { title?: string | null; count: string }) => (
  <View style={[s.mh3, s.mt2, s.mb3]}>
    <LMText accessibilityRole="header" numberOfLines={2} style={[s.b, s.f2, s.lh_f2]}>
      {title}
    </LMText>
    <LMText style={[s.f6, s.gray40]}>{count}</LMText>
  </View>
);
