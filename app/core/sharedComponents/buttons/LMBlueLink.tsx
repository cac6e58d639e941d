import type { ReactNode } from 'react';
import {
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';

import { s } from '#/core/styles/tachyons';
import { lineHeights } from '#/core/styles/typeScale';
import { LMText } from '../text/LMText';
import { reachFromHeight } from './hitSlop';

interface Props extends Omit<TouchableOpacityProps, 'style'> {
  I18nId?: string;
  children?: ReactNode;
  /** Styles the words, not the area that can be pressed. */
  style?: StyleProp<TextStyle>;
  /** A link inside running text gives no feedback. */
  nested?: boolean;
  elevated?: boolean;
}

const hitSlop = reachFromHeight(lineHeights.f6);
const above: ViewStyle = { zIndex: 1 };

export const LMBlueLink = ({
  I18nId = '',
  children,
  style,
  nested = false,
  elevated,
  ...rest
}: Props) => (
  <TouchableOpacity
    accessibilityRole="link"
    hitSlop={hitSlop}
    {...rest}
    activeOpacity={nested ? 1 : undefined}
    style={elevated && above}
  >
    <LMText I18nId={I18nId} style={[s.secondary, s.b, s.f6, style]}>
      {children}
    </LMText>
  </TouchableOpacity>
);
