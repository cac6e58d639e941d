import { Circle, Path } from 'react-native-svg';

import { IconBox, type IconProps } from './Glyph';

export function CancelledIcon(props: IconProps) {
  return (
    <IconBox {...props}>
      <Circle cx={12} cy={12} r={12} fill="#666" />
      <Path d="M8 12h8" stroke="#fff" strokeWidth={2} strokeLinecap="round" />
    </IconBox>
  );
}
