import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { LoyaltyTierBenefit } from '../types';

interface Props {
  benefit: LoyaltyTierBenefit;
  small?: boolean;
}

/** A benefit's emoji on a tile, and its name. */
export const BenefitTileRow = ({ benefit: { icon, title }, small = false }: Props) => (
  <View style={[s.flx_row, s.aic, s.mb2]}>
    <View
      aria-hidden
      style={[
        s.aic,
        s.jcc,
        s.bg_blackTransparent8,
        small ? [s.w2, s.h2, s.br3] : [s.w3, s.h3, s.br4],
      ]}
    >
      <LMText style={small ? s.f5 : s.f2}>{icon}</LMText>
    </View>
    <LMText style={[s.b, s.flx_i, s.ml3, small ? [s.f6, s.gray40] : s.f5]}>{title}</LMText>
  </View>
);
