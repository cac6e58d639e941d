import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { TextValues } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { IconTile } from './IconTile';

interface Props {
  icon: ReactNode;
  titleId: string;
  descriptionId: string;
  values?: TextValues;
}

export const CashBackRow = ({ icon, titleId, descriptionId, values }: Props) => (
  <View style={[s.flx_row, s.mt3]}>
    <IconTile>{icon}</IconTile>
    <View style={[s.flx_i, s.ml3]}>
      <LMText I18nId={titleId} interpolationValues={values} style={[s.f6, s.b]} />
      <LMText I18nId={descriptionId} style={[s.f6, s.gray50]} />
    </View>
  </View>
);
