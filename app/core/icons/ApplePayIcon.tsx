import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Rect } from 'react-native-svg';

import { ProportionalBox } from './ProportionalBox';

type Props = { style?: StyleProp<ViewStyle>; testID?: string };

/** A black card that pays by waves; the label beside it names the wallet. */
export function ApplePayIcon(props: Props) {
  return (
    <ProportionalBox viewBox={[40, 24]} {...props}>
      <Rect width={40} height={24} rx={3} fill="black" />
      <Path
        d="M5 9.5a4.5 4.5 0 0 1 0 5M8 7.5a8 8 0 0 1 0 9M 14.5  16L 14.5  7L 17.74  7C 19.13  7  20.26  8.13  20.26  9.52C 20.26  10.91  19.13  12.04  17.74  12.04L 14.5  12.04M 28.81  12.85C 28.81  14.59  27.4  16  25.66  16C 23.92  16  22.51  14.59  22.51  12.85C 22.51  11.11  23.92  9.7  25.66  9.7C 27.4  9.7  28.81  11.11  28.81  12.85M 28.81  9.7L 28.81  16M 31.06  9.7L 34.03  16M 36.82  9.7L 33.4  17.8C 33.13  18.43  32.5  18.7  31.6  18.7"
        stroke="white"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </ProportionalBox>
  );
}
