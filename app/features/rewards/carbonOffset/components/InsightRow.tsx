import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { CarbonOffsetFigures } from '../types';
import { Figure } from './Figure';
import { Tile } from './Tile';

interface Props {
  drawing: ReactNode;
  figure: keyof CarbonOffsetFigures;
  labelId: string;
  button: ReactNode;
}

const buttonPlace: ViewStyle = { maxWidth: '42%' };

export const InsightRow = ({ drawing, figure, labelId, button }: Props) => (
  <View style={[s.flx_row, s.aic, s.mh3, s.mt3]}>
    <Tile>{drawing}</Tile>
    <View style={[s.flx_i, s.aifs, s.mr2]}>
      <Figure name={figure} style={s.f4} />
      <LMText I18nId={labelId} style={[s.f7, s.gray50]} />
    </View>
    <View style={buttonPlace}>{button}</View>
  </View>
);
