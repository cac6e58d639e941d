import { type IconProps, Glyph } from './Glyph';

export function ArrowUpIcon(props: IconProps) {
  return <Glyph {...props} line="M12 20V4M5 11l7-7 7 7" />;
}
