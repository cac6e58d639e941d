import type { ReactNode } from 'react';
import { TouchableOpacity, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { PROJECT_CARD_HEIGHT, PROJECT_CARD_WIDTH } from './sizes';

interface Props {
  /** Without it the card is disabled. */
  onPress?: () => void;
  children: ReactNode;
}

const card: ViewStyle = {
  width: PROJECT_CARD_WIDTH,
  height: PROJECT_CARD_HEIGHT,
  boxShadow: `0 2px 8px ${palette.blackTransparent10}`,
};

export const ShadowedCardButton = ({ onPress, children }: Props) => (
  <TouchableOpacity
    accessibilityRole={onPress ? 'button' : undefined}
    activeOpacity={0.7}
    disabled={!onPress}
    onPress={onPress}
    style={[s.bg_white, s.br4, card]}
  >
    <View style={[s.flx_i, s.br4, s.of_hidden]}>{children}</View>
  </TouchableOpacity>
);
