/*
 * Draws the mark as one stroked outline inside a group. It brings no Svg root, so it has to be
 * placed inside one.
 */
import { G, Path } from 'react-native-svg';

import { LUMORA_MARK_PATH } from './lumoraMarkPath';

type Props = { color: string; transform?: string; strokeWidth?: number };

export function LumoraMark({ color, transform, strokeWidth = 4.4 }: Props) {
  return (
    <G transform={transform}>
      <Path
        d={LUMORA_MARK_PATH}
        stroke={color}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
}
