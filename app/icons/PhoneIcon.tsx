/*
 * Draws a telephone handset as a solid path on Glyph, set after the spread so that no prop
 * replaces it.
 */
import { type IconProps, Glyph } from './Glyph';

export function PhoneIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M4.81 3.32l3.2-.7a.9 .9 0 0 1 1.02 .53l2 4.7a.9 .9 0 0 1-.26 1.04l-1.74 1.44q1.57 2.86 4.33 4.35l1.45-1.75a.9 .9 0 0 1 1.04-.26l4.7 2a.9 .9 0 0 1 .53 1.02l-.7 3.2q-.5 2.48-2.98 2.2-5.78-.55-9.86-4.63-4.08-4.08-4.64-9.87-.24-2.73 1.88-3.26a.9 .9 0 0 1 .03-.01Z"
    />
  );
}
