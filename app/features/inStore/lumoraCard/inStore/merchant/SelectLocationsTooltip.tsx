import type { ViewStyle } from 'react-native';

import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMInfoTip } from '#/core/sharedComponents/panels/LMInfoTip';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  name: string;
  /** How far from the screen's edge it points up. */
  anchor: number;
  onClose: () => void;
}

const HALF_TRIANGLE = 12;

const wide: ViewStyle = { width: 'auto', alignSelf: 'stretch', marginHorizontal: sizes.pa2 };

/** Stands between the note and the buttons: it stays until it is closed. */
export const SelectLocationsTooltip = ({ name, anchor, onClose }: Props) => (
  <LMInfoTip
    containerBodyStyle={s.ph0}
    containerStyle={wide}
    trianglePointUp
    triangleStyle={[s.absolute, { left: anchor - sizes.pa2 - HALF_TRIANGLE }]}
  >
    <LMText
      I18nId="POS.card.inStore.merchant.selectLocationsOnly.title"
      style={[s.f6, s.b, s.white, s.mr4]}
    />
    <LMText
      I18nId="POS.card.inStore.merchant.selectLocationsOnly.description"
      interpolationValues={{ name }}
      style={[s.f6, s.white, s.mt1, s.mr4]}
    />
    <LMCloseButton
      buttonStyle={s.pa1}
      color={palette.white}
      onPress={onClose}
      small
      style={{ top: 0, right: 10 }}
      testID="closeSelectLocationsTooltip"
      type="thicker"
    />
  </LMInfoTip>
);
