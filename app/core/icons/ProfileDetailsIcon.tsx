/*
 * Draws an identity card with a portrait and two lines of text, sized through the proportional
 * box.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { ProportionalBox } from './ProportionalBox';

type Props = { width?: number; style?: StyleProp<ViewStyle>; testID?: string };

export function ProfileDetailsIcon(props: Props) {
  // `width` counts only while `style` sets neither width nor height; without all three the icon is
  // 24 wide. Even-odd filling cuts the details out of the card.
  return (
    <ProportionalBox viewBox={[24, 24]} {...props}>
      <Path
        d="M1.3 5v14a1.7 1.7 0 0 0 1.7 1.7h18a1.7 1.7 0 0 0 1.7-1.7v-14a1.7 1.7 0 0 0-1.7-1.7h-18a1.7 1.7 0 0 0-1.7 1.7ZM7.21 11.49a2.1 2.1 0 1 1 1.49 .61 2.1 2.1 0 0 1-1.49-.61ZM15.2 8.65h3a.85 .85 0 0 1 0 1.7h-3a.85 .85 0 0 1 0-1.7ZM15.2 12.65h3a.85 .85 0 0 1 0 1.7h-3a.85 .85 0 0 1 0-1.7ZM4.9 16.2c.2-2 1.8-3.2 3.8-3.2 2 0 3.6 1.2 3.8 3.2Z"
        fill={palette.black}
        fillRule="evenodd"
      />
    </ProportionalBox>
  );
}
