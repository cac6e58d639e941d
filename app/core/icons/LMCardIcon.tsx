/*
 * Draws a black card with the mark in the primary colour.
 */
import { Rect } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { IconBox, type IconProps } from './Glyph';
import { LumoraMark } from './LumoraMark';

/** The service's own payment card. */
export function LMCardIcon(props: IconProps) {
  // The card spans 1.5 to 22.5 across and 4.5 to 19.5 down, so it is centred on the 24 grid.
  return (
    <IconBox {...props}>
      <Rect x={1.5} y={4.5} width={21} height={15} rx={3} fill={palette.black} />
      <LumoraMark
        color={palette.primary}
        transform="translate(7.2 7.6) scale(.285)"
        strokeWidth={5}
      />
    </IconBox>
  );
}
