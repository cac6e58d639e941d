import { View } from 'react-native';

import { MapViewIcon } from '#/core/icons/MapViewIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { softShadow } from '#/core/styles/softShadow';
import { s } from '#/core/styles/tachyons';

/** What the content beneath leaves free at its end. */
export const MAP_BUTTON_ROOM = 72;

export const InStoreMapButton = ({ onPress }: { onPress: () => void }) => (
  <View pointerEvents="box-none" style={[s.absolute, s.bottom_0, s.w_100, s.aic, s.mb3]}>
    <LMButton
      onPress={onPress}
      style={[s.ph3, s.pv2, softShadow, { minHeight: 44 }]}
      testID="inStoreMapBtn"
      type="primary"
    >
      <View style={[s.flx_row, s.aic]}>
        <MapViewIcon color={palette.black} size={20} />
        <LMText I18nId="POS.card.inStore.mapViewBtn" style={[s.b, s.f6, s.ml2]} />
      </View>
    </LMButton>
  </View>
);
