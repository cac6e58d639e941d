/*
 * Shows the service's mark alone, in one colour, black by default.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { LumoraMark } from './LumoraMark';
import { ProportionalBox } from './ProportionalBox';

type Props = { color?: string; style?: StyleProp<ViewStyle>; testID?: string };

export function LumoraIcon({ color = palette.black, ...box }: Props) {
  // `color` goes to the mark, while `style` and `testID` go to the box around it.
  return (
    <ProportionalBox viewBox={[34, 30]} {...box}>
      <LumoraMark color={color} />
    </ProportionalBox>
  );
}
