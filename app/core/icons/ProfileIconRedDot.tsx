/*
 * A plain red dot that fills its square box.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { ProportionalBox } from './ProportionalBox';

type Props = { style?: StyleProp<ViewStyle>; testID?: string };

export function ProfileIconRedDot(props: Props) {
  // It is 10 wide unless `style` gives a width or a height.
  return (
    <ProportionalBox viewBox={[10, 10]} {...props}>
      <Circle cx={5} cy={5} r={5} fill={palette.fireRed} />
    </ProportionalBox>
  );
}
