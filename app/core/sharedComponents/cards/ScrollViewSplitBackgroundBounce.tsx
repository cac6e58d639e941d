import { Animated, View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';

interface Props {
  /** The window's height. */
  height: number;
  /** The vertical offset of the scroll view in front. */
  animatedValue: Animated.Value;
  topColor?: string;
  bottomColor?: string;
}

const behind: ViewStyle = { zIndex: -1 };

/** Shows one colour behind a scroll view that is pulled down past its top, another past its end. */
export const ScrollViewSplitBackgroundBounce = ({
  height,
  animatedValue,
  topColor,
  bottomColor,
}: Props) => {
  const inputRange = [-height / 2, height / 2];
  const topHeight = animatedValue.interpolate({
    inputRange,
    outputRange: [height, 0],
    extrapolate: 'clamp',
  });
  const bottomHeight = animatedValue.interpolate({
    inputRange,
    outputRange: [0, height],
    extrapolate: 'clamp',
  });
  return (
    <View style={[s.absolute_fill, behind]}>
      <Animated.View style={{ height: topHeight, backgroundColor: topColor }} />
      <Animated.View style={{ height: bottomHeight, backgroundColor: bottomColor }} />
    </View>
  );
};
