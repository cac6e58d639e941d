import { View } from 'react-native';

import { MagnifyingEyeGlassIcon } from '#/core/icons/MagnifyingEyeGlassIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  /** Of the explanation. */
  i18nId: string;
  /** Of the picture. */
  width?: number;
  height?: number;
}

export const NoMatchesFound = ({ i18nId, width, height }: Props) => (
  <View style={[s.aic, s.pv4]}>
    <MagnifyingEyeGlassIcon width={width} height={height} />
    <LMText
      accessibilityRole="header"
      I18nId="products.grid.noMatches"
      style={[s.b, s.f4, s.lh_f4, s.tc, s.mt3, s.mb2]}
    />
    <LMText I18nId={i18nId} style={[s.tc, s.gray40, { width: '80%' }]} />
  </View>
);
