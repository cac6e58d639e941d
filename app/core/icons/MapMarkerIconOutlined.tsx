/*
 * A map pin in outline, around a small ring centred at (12, 10).
 */
import { type ColorIconProps, Glyph } from './Glyph';

export function MapMarkerIconOutlined(props: ColorIconProps) {
  return (
    <Glyph
      {...props}
      line="M12 3a7 7 0 0 0-7 7c0 4.8 4.4 8.3 7 11 2.6-2.7 7-6.2 7-11a7 7 0 0 0-7-7ZM9.8 10a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0 -4.4 0Z"
    />
  );
}
