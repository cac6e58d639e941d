/*
 * A solid bank card whose lower right corner is cut away to make room for a stroked tick.
 */
import { type IconProps, Glyph } from './Glyph';

export function PaymentSuccessIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M3.2 4.5h17.6a1.7 1.7 0 0 1 1.7 1.7v2.4h-21v-2.4a1.7 1.7 0 0 1 1.7-1.7ZM1.5 11h21v2.53a6 6 0 0 0-10.16 5.97h-9.14a1.7 1.7 0 0 1-1.7-1.7Z"
      line="M14.8 17.7l2.2 2.2 4.2-4.5"
    />
  );
}
