/*
 * A black arrow that bends back to the left on a mint disc; colours are fixed, and the props go to
 * the box.
 */
import { Circle, Path } from 'react-native-svg';

import { IconBox, type IconProps } from './Glyph';

export function UndoIcon(props: IconProps) {
  return (
    <IconBox {...props}>
      <Circle cx={12} cy={12} r={12} fill="#B2FCE4" />
      <Path
        d="M7.5 9.5H14a3.5 3.5 0 0 1 0 7h-3.5M10 7L7.5 9.5 10 12"
        stroke="#000"
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </IconBox>
  );
}
