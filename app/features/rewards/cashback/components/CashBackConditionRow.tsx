import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { IconTile } from './IconTile';

interface Props {
  hide?: boolean;
  icon: ReactNode;
  label?: string;
  /** Drawn after the label. */
  content?: ReactNode;
}

export const CashBackConditionRow = ({ hide = false, icon, label, content }: Props) => {
  if (hide) return null;
  return (
    <View style={[s.flx_row, s.aic, s.mt3]} testID="conditionRow">
      <IconTile>{icon}</IconTile>
      <View style={[s.flx_i, s.ml3]}>
        {label ? <LMText style={s.f6}>{label}</LMText> : null}
        {content}
      </View>
    </View>
  );
};
