import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { MapMarkerIconFulfilled } from '#/core/icons/MapMarkerIconFulfilled';
import { s, sizes } from '#/core/styles/tachyons';
import { HIT_SLOP } from './hitSlop';

interface Props {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const box: ViewStyle = { borderRadius: 1.5 * sizes.br3 };

export const LMCategoryMapButton = ({
  onPress,
  style,
  testID = 'categoryScreenMapButton',
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t('categories.map')}
    hitSlop={HIT_SLOP}
    onPress={onPress}
    style={style}
    testID={testID}
  >
    <View style={[s.w2, s.h2, s.aic, s.jcc, s.bg_gray96, box]}>
      <MapMarkerIconFulfilled size={sizes.f5} />
    </View>
  </TouchableOpacity>
);
