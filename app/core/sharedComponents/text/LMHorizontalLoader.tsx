import { memo, type ReactNode, useState } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { Sweep } from '#/platform/views/sweep';

const IN_PLACE_COLOURS = ['#606A72', '#BFC5CA', '#606A72'] as const;
const ON_TOP_COLOURS = [palette.white, palette.modalGray, palette.white] as const;
const FAINT: ViewStyle = { borderRadius: 5, opacity: 0.1 };

interface LMHorizontalLoaderProps {
  loading?: boolean;
  children?: ReactNode;
  /** Keeps the content visible under the shimmer. */
  shimmerOnTop?: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const ShimmerOnTop = ({ children, width, height, style, testID }: LMHorizontalLoaderProps) => {
  const [size, setSize] = useState({ width, height });
  return (
    <View onLayout={event => setSize(event.nativeEvent.layout)}>
      {children}
      <View
        testID={testID}
        pointerEvents="none"
        style={[s.of_hidden, style, FAINT, s.absolute, { width: size.width, height: size.height }]}
      >
        <Sweep colors={ON_TOP_COLOURS} />
      </View>
    </View>
  );
};

/** The shimmer that stands in for content while it loads, in the content's own shape and place. */
export const LMHorizontalLoader = memo(function LMHorizontalLoader({
  loading = true,
  children,
  shimmerOnTop = false,
  width = 200,
  height = 24,
  style,
  testID = 'horizontalLoader',
}: LMHorizontalLoaderProps) {
  if (!loading) return children;
  if (shimmerOnTop) {
    return (
      <ShimmerOnTop width={width} height={height} style={style} testID={testID}>
        {children}
      </ShimmerOnTop>
    );
  }
  return (
    <View
      testID={testID}
      style={[s.of_hidden, FAINT, children ? undefined : { width, height }, style]}
    >
      {children ? <View style={s.o_0}>{children}</View> : null}
      <Sweep colors={IN_PLACE_COLOURS} />
    </View>
  );
});
