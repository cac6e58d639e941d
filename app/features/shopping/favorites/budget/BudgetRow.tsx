import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  label: string;
  icon?: ReactNode;
  value: string;
  loading: boolean;
  style?: StyleProp<ViewStyle>;
}

export const BudgetRow = ({ label, icon, value, loading, style }: Props) => (
  <View style={[s.flx_row, s.aic, s.pa3, s.bg_gray96, style]}>
    <View style={[s.flx_i, s.flx_row, s.aic, s.mr3]}>
      <LMText style={[s.b, s.f6, { flexShrink: 1 }]}>{label}</LMText>
      {icon}
    </View>
    {loading ? <LMHorizontalLoader width={60} height={22} /> : <LMText>{value}</LMText>}
  </View>
);
