/*
 * Sets the service's mark on a black disc.
 */
import { Circle } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { IconBox, type IconProps } from './Glyph';
import { LumoraMark } from './LumoraMark';

export function LumoraAvatarIcon({ size = 32, ...props }: IconProps) {
  // The disc's radius is half the grid of 32, so it fills the box at whatever size the caller asks
  // for.
  return (
    <IconBox {...props} size={size} grid={32}>
      <Circle cx={16} cy={16} r={16} fill={palette.black} />
      <LumoraMark
        color={palette.primary}
        transform="translate(6.1 7.3) scale(.58)"
        strokeWidth={4.8}
      />
    </IconBox>
  );
}
