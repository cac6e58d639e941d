import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  labelId: string;
  icon: ReactNode;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const row: ViewStyle = { minHeight: 60 };

export const DocumentRow = ({ labelId, icon, onPress, style }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[s.flx_row, s.aic, s.pv2, row, style]}
  >
    <LMText I18nId={labelId} style={[s.f5, s.flx_i, s.mr3]} />
    {icon}
  </TouchableOpacity>
);
