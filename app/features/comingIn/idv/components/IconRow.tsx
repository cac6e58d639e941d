import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  icon: ReactNode;
  titleId: string;
  textId: string;
}

export const IconRow = ({ icon, titleId, textId }: Props) => (
  <View style={[s.flx_row, s.aifs, s.mt4]}>
    <View style={[s.mr3, s.mt1]}>{icon}</View>
    <View style={s.flx_i}>
      <LMText I18nId={titleId} style={[s.f5, s.b]} />
      <LMText I18nId={textId} style={[s.f5, s.mt1, s.gray40]} />
    </View>
  </View>
);
