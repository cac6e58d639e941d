/*
 * Draws a calendar sheet with a clock over its lower right corner.
 */
import { Path } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { type ColorIconProps, IconBox } from './Glyph';

export function SubscriptionIcon({ size = 16, color = palette.black, ...props }: ColorIconProps) {
  // The path is laid out on a grid of 16, so the default size shows it unscaled. The clock's hands
  // are cut out by even-odd filling.
  return (
    <IconBox {...props} size={size} grid={16}>
      <Path
        d="M3.95 2h-2.15a.8 .8 0 0 0-.8 .8v2.2 .2 7.7q0 .87 .62 1.48 .61 .62 1.48 .62h3.9v-1.2h-3.9q-.37 0-.64-.26-.26-.27-.26-.64v-6.9h11.6v.6h1.2v-1.4-.2-2.2a.8 .8 0 0 0-.8-.8h-2.15v-1a.75 .75 0 0 0-1.5 0v1h-5.1v-1a.75 .75 0 0 0-1.5 0ZM8 12a4 4 0 1 0 4-4 4 4 0 0 0-4 4ZM12.5 11.5v-1.8a.5 .5 0 0 0-1 0v2.3a.5 .5 0 0 0 .5 .5h1.9a.5 .5 0 0 0 0-1Z"
        fill={color}
        fillRule="evenodd"
      />
    </IconBox>
  );
}
