import type { ReactNode } from 'react';
import {
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';

import { s } from '../styles/tachyons';
import { LMText } from '../text/LMText';

interface Props extends Omit<TouchableOpacityProps, 'style'> {
  I18nId?: string;
  children?: ReactNode;
  /** Styles the words, not the area that can be pressed. */
  style?: StyleProp<TextStyle>;
  /** A link inside running text gives no feedback. */
  nested?: boolean;
  elevated?: boolean;
}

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
    {...rest}
    activeOpacity={nested ? 1 : undefined}
    style={elevated && above}
  >
    <LMText I18nId={I18nId} style={[s.secondary, s.b, s.f6, style]}>
      {children}
    </LMText>
  </TouchableOpacity>
);
