/*
 * Draws a white exclamation mark on a disc in the error colour.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Path } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { ProportionalBox } from './ProportionalBox';

type Props = { style?: StyleProp<ViewStyle>; testID?: string };

export function ExclamationMarkIcon(props: Props) {
  // The second stroke is just 0.01 long; its round ends turn it into a dot 3 wide.
  return (
    <ProportionalBox viewBox={[24, 24]} width={16} {...props}>
      <Circle cx={12} cy={12} r={12} fill={palette.error} />
      <Path d="M12 6v7M12 17.6v.01" stroke={palette.white} strokeWidth={3} strokeLinecap="round" />
    </ProportionalBox>
  );
}
