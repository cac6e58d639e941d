/*
 * Draws a chevron that points right, left or down, right by default.
 */
import { type ColorIconProps, Glyph } from './Glyph';

const POINTING = {
  right: 'M8 3.5l8.5 8.5L8 20.5',
  left: 'M16 3.5L7.5 12l8.5 8.5',
  down: 'M3.5 8l8.5 8.5L20.5 8',
};

type Props = ColorIconProps & { direction?: keyof typeof POINTING; strokeWidth?: number };

export function ChevronIconThin({ direction = 'right', strokeWidth, ...props }: Props) {
  // An undefined `strokeWidth` lets `Glyph` fall back to 2.
  return <Glyph {...props} line={POINTING[direction]} lineWidth={strokeWidth} />;
}
