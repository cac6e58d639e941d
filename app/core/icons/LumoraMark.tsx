/*
 * Draws the logo of whichever brand `settings.appName` selects: one outline is filled, the other
 * stroked.
 */
import { G, Path } from 'react-native-svg';

import { settings } from '#/core/config/settings';
import { LUMORA_MARK_PATH } from './lumoraMarkPath';
import { VARNEL_MARK_PATH } from './varnelMarkPath';

type Props = { color: string; transform?: string; strokeWidth?: number };

/** The mark of the running brand, in a field of 34 by 30. */
export function LumoraMark({ color, transform, strokeWidth = 4.4 }: Props) {
  // `strokeWidth` acts on the stroked mark only, and a scale in `transform` shrinks the stroke
  // along with the shape.
  return (
    <G transform={transform}>
      {settings.appName === 'Varnel' ? (
        <Path d={VARNEL_MARK_PATH} fill={color} transform="translate(1.9 .9) scale(.141)" />
      ) : (
        <Path
          d={LUMORA_MARK_PATH}
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </G>
  );
}
