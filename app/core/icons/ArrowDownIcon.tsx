import { type IconProps, Glyph } from './Glyph';

export function ArrowDownIcon(props: IconProps) {
  return <Glyph {...props} line="M12 4v16M5 13l7 7 7-7" />;
}
