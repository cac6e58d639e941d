/*
 * Turns the shared right arrow half a circle to make it point left.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { RoundedArrow } from './RoundedArrow';

type Props = {
  lineColor?: string;
  backgroundColor?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

export function RoundedLeftArrowIcon({
  lineColor = palette.black,
  backgroundColor = palette.secondary,
  size = 32,
  style,
}: Props) {
  // `style` comes last, so a `transform` in it replaces the rotation and the arrow points right
  // again.
  return (
    <View style={[{ aspectRatio: 1, width: size, transform: [{ rotate: '180deg' }] }, style]}>
      <RoundedArrow lineColor={lineColor} backgroundColor={backgroundColor} />
    </View>
  );
}
