/*
 * A solid bank card in two pieces: the gap between y 8.6 and 11 forms the stripe across it.
 */
import { type IconProps, Glyph } from './Glyph';

export function PaymentMethodsIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      solid="M3.2 4.5h17.6a1.7 1.7 0 0 1 1.7 1.7v2.4h-21v-2.4a1.7 1.7 0 0 1 1.7-1.7ZM1.5 11h21v6.8a1.7 1.7 0 0 1-1.7 1.7h-17.6a1.7 1.7 0 0 1-1.7-1.7ZM6 14.3h3a.9 .9 0 0 1 0 1.8h-3a.9 .9 0 0 1 0-1.8ZM15.5 14.3h2.5a.9 .9 0 0 1 0 1.8h-2.5a.9 .9 0 0 1 0-1.8Z"
    />
  );
}
