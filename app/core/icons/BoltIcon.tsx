import { palette } from '#/core/styles/palette';
import { Glyph, type IconProps } from './Glyph';

type Props = IconProps & { fillColor?: string };

export function BoltIcon({ size = 16, fillColor = palette.primary, ...props }: Props) {
  return (
    <Glyph
      {...props}
      size={size}
      color={fillColor}
      solid="M12.73 2.57a1 1 0 0 1 1.77 .7l-.42 5.73h4.92a1 1 0 0 1 .75 1.66l-9.5 10.8a1 1 0 0 1-1.74-.81l.93-6.05h-4.44a1 1 0 0 1-.77-1.63Z"
    />
  );
}
