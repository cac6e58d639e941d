/*
 * Fits the brand's mark into an icon box.
 */
import { palette } from '#/core/styles/palette';
import { type ColorIconProps, IconBox } from './Glyph';
import { LumoraMark } from './LumoraMark';

export function LumoraMarkIcon({ color = palette.black, ...props }: ColorIconProps) {
  // 34 × .706 gives a width of 24.
  return (
    <IconBox {...props}>
      <LumoraMark color={color} transform="translate(0 1.4) scale(.706)" />
    </IconBox>
  );
}
