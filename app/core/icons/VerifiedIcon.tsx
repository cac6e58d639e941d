/*
 * A solid badge with a rim of eight scallops, each an arc of radius 3.1, and a tick inside it as a
 * second contour.
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function VerifiedIcon(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      solid="M7.12 4.02a3.1 3.1 0 0 1 1.82 .59 3.1 3.1 0 0 1 6.12 0 3.1 3.1 0 0 1 4.33 4.33 3.1 3.1 0 0 1 0 6.12 3.1 3.1 0 0 1-4.33 4.33 3.1 3.1 0 0 1-6.12 0 3.1 3.1 0 0 1-4.33-4.33 3.1 3.1 0 0 1 0-6.12 3.1 3.1 0 0 1 2.51-4.92ZM8.71 11.59l2.06 2.07 4.5-4.84a1 1 0 0 1 1.46 1.36l-5.2 5.6a1 1 0 0 1-1.44 .03l-2.8-2.8a1 1 0 0 1 1.42-1.42Z"
    />
  );
}
