/*
 * Sets the brand's mark in the middle of a circular arrow on a mint tile.
 */
import { Path, Rect, Svg } from 'react-native-svg';

import { LumoraMark } from './LumoraMark';

/** The service's mark inside an arrow that turns back. */
export function RetroIcon() {
  // Scaled by .412, the mark measures about 14 by 12.4; the shift to (13, 13.8) centres it at (20,
  // 20), the arrow's own centre.
  return (
    <Svg width={40} height={40} viewBox="0 0 40 40" fill="none">
      <Rect width={40} height={40} rx={8} fill="#B2FCE4" />
      <Path
        d="M8.74 26.5A13 13 0 0 0 23.36 32.56A13 13 0 0 0 33 20A13 13 0 0 0 23.36 7.44A13 13 0 0 0 8.74 13.5M13.5 11.95L8.74 13.5L7.7 8.61"
        stroke="black"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <LumoraMark color="black" transform="translate(13 13.8) scale(.412)" />
    </Svg>
  );
}
