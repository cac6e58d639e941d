/*
 * Draws a label and its value as one table row, grouped into a single element for screen readers,
 * with a bottom border unless isLast is set.
 */
import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  label: string;
  value: string;
  isLast?: boolean;
}

export const LoyaltyStatusTableRow = ({ label, value, isLast = false }: Props) => (
  <View
    accessible
    style={[s.flx_row, s.aic, s.jcsb, s.pv2, s.ph3, !isLast && [s.bb, s.b__primary]]}
  >
    <LMText style={[s.f7, s.b, s.flx_i, s.mr2]}>{label}</LMText>
    <LMText style={s.f7}>{value}</LMText>
  </View>
);
