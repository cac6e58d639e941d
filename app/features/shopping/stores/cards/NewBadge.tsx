import { type StyleProp, View, type ViewStyle } from 'react-native';

import { BoltIcon } from '#/core/icons/BoltIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

/** Marks a part of the app, not a store, the first few times that it shows. */
export const NewBadge = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[s.flx_row, s.aic, s.bg_primary, s.br4, s.ph2, s.pv1, style]} testID="newBadge">
    <BoltIcon fillColor={palette.black} size={12} style={s.mr1} />
    <LMText I18nId="stores.new" style={[s.b, s.f8, s.black]} />
  </View>
);
