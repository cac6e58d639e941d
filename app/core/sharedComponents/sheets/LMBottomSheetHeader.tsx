import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMCloseButton } from '../buttons/LMCloseButton';

interface Props {
  children?: ReactNode;
  onClosePress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Pins the header over the top of the sheet. */
  absolute?: boolean;
  closeButtonStyle?: StyleProp<ViewStyle>;
}

export const LMBottomSheetHeader = ({
  children,
  onClosePress,
  style,
  absolute,
  closeButtonStyle,
}: Props) => (
  <View
    style={[
      s.h3,
      s.ph3,
      s.flx_row,
      s.aic,
      s.jcsb,
      absolute && [s.absolute, s.top_0, s.left_0, s.right_0],
      style,
    ]}
    testID="bottomSheetHeader"
  >
    {children ?? <View />}
    {onClosePress ? (
      <LMCloseButton
        small
        relative
        type="thicker"
        color={palette.black}
        testID="bottomSheetCloseBtn"
        buttonStyle={s.pa0}
        onPress={onClosePress}
        style={closeButtonStyle}
      />
    ) : null}
  </View>
);
