/*
 * Strokes a small payment card at a fixed size and colour.
 */
import { Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

export function PaymentCardIcon() {
  // The outline runs from 1 to 19, so its stroke of 2 reaches both edges.
  return (
    <Svg width={20} height={16} viewBox="0 0 20 16" fill="none">
      <Path
        d="M4 1h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3H4a3 3 0 0 1-3-3V4a3 3 0 0 1 3-3ZM1 5.5h18M4.5 11h.8M9 11h.8"
        stroke={palette.darkGray}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
