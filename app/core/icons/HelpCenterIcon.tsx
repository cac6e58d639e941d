/*
 * Draws a dark grey question mark in a ring at a fixed size. The ring's radius of 9 plus half the
 * pen just fills the box.
 */
import { Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

export function HelpCenterIcon() {
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" fill="none">
      <Path
        d="M1 10a9 9 0 1 0 18 0a9 9 0 1 0-18 0ZM7.4 7.7a2.7 2.7 0 1 1 4.2 2.2c-1 .7-1.6 1.1-1.6 2.1M10 14.8v.01"
        stroke={palette.darkGray}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
