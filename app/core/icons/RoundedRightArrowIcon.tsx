/*
 * Shows a right arrow on a rounded square, or the bare chevron when `isStoreCardV2` is set.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { RoundedArrow } from './RoundedArrow';
import { RoundedRightArrowIconV2 } from './RoundedRightArrowIconV2';

type Props = {
  lineColor?: string;
  backgroundColor?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  isStoreCardV2?: boolean;
};

export function RoundedRightArrowIcon({
  lineColor = palette.black,
  backgroundColor = palette.deprecated_secondary,
  size = 32,
  style,
  isStoreCardV2 = false,
}: Props) {
  // The chevron takes no colours, so `lineColor` and `backgroundColor` have no effect on this
  // path; `size` and `style` still do.
  if (isStoreCardV2) return <RoundedRightArrowIconV2 size={size} style={style} />;
  return (
    <View style={[{ aspectRatio: 1, width: size }, style]}>
      <RoundedArrow lineColor={lineColor} backgroundColor={backgroundColor} />
    </View>
  );
}
