/*
 * A white exclamation mark on a red disc; the colours are fixed here, and the props go to the box.
 */
import { Circle, Path } from 'react-native-svg';

import { IconBox, type IconProps } from './Glyph';

export function OverdueIcon(props: IconProps) {
  return (
    <IconBox {...props}>
      <Circle cx={12} cy={12} r={12} fill="#C30" />
      <Path
        d="M10.5 6.4a.9.9 0 0 1 .9-.9h1.2a.9.9 0 0 1 .9.9l-.5 6.7a1 1 0 0 1-2 0Z"
        fill="#fff"
        fillRule="evenodd"
      />
      <Circle cx={12} cy={17} r={1.4} fill="#fff" />
    </IconBox>
  );
}
