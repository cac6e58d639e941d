import { type IconProps, Glyph } from './Glyph';

export function BasketUpdateIcon(props: IconProps) {
  return (
    <Glyph
      {...props}
      line="M3 9.5h18l-1.7 8.7a2 2 0 0 1-2 1.6H6.7a2 2 0 0 1-2-1.6ZM8 9.5l3-5.5M16 9.5l-3-5.5M9 14.7l2.2 2.2 4-4"
    />
  );
}
