import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { LMCloseButton } from '../buttons/LMCloseButton';
import { LMLogo } from '../logos/LMLogo';
import { LMText } from '../text/LMText';

interface Props {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleLines?: number;
  showCloseButton?: boolean;
  closeButtonPosition?: 'left' | 'right';
  closeButtonStyle?: StyleProp<ViewStyle>;
  showLogo?: boolean;
  /** Only drawn where the close button's place is on the left. */
  iconRight?: ReactNode;
  onClosePress: () => void;
}

/** The cross begins or ends where the sheet's content does. */
const atTheMargin: Record<'left' | 'right', ViewStyle> = {
  left: { marginLeft: -sizes.pa2 },
  right: { marginRight: -sizes.pa2 },
};

export const SheetHeaderRow = ({
  title,
  titleStyle,
  titleLines = 1,
  showCloseButton = false,
  closeButtonPosition = 'right',
  closeButtonStyle,
  showLogo = false,
  iconRight,
  onClosePress,
}: Props) => {
  const closeButton = showCloseButton ? (
    <LMCloseButton
      relative
      type="thicker"
      color={palette.black}
      onPress={onClosePress}
      style={[atTheMargin[closeButtonPosition], closeButtonStyle]}
    />
  ) : null;
  return (
    <View style={[s.flx_i, s.flx_row, s.aic]}>
      {showLogo ? <LMLogo style={{ width: 82 }} /> : null}
      {closeButtonPosition === 'left' ? closeButton : null}
      <LMText
        accessibilityRole="header"
        numberOfLines={titleLines}
        style={[s.f4, s.b, s.flx_i, titleStyle]}
      >
        {title}
      </LMText>
      {closeButtonPosition === 'right' ? closeButton : iconRight}
    </View>
  );
};
