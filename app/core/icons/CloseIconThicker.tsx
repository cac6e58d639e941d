import { type ColorIconProps, Glyph } from './Glyph';

/** Small, unless its caller says otherwise: at the size of the other icons its lines are heavy. */
export function CloseIconThicker(props: ColorIconProps) {
  return <Glyph size={16} {...props} lineWidth={3} line="M4.5 4.5l15 15M19.5 4.5l-15 15" />;
}
