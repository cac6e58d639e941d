import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

type Props = {
  /** Width and height of the drawing. */
  viewBox: readonly [number, number];
  /** Width where the caller's style gives neither width nor height. */
  width?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

/** The box of icons that are sized through `style`: one length is enough, the other follows. */
export function ProportionalBox({ viewBox, width, style, testID, children }: Props) {
  const [drawingWidth, drawingHeight] = viewBox;
  const given = StyleSheet.flatten(style);
  const isSized = given?.width !== undefined || given?.height !== undefined;
  return (
    <View
      style={[
        { aspectRatio: drawingWidth / drawingHeight },
        isSized ? null : { width: width ?? drawingWidth },
        style,
      ]}
      testID={testID}
    >
      <Svg width="100%" height="100%" viewBox={`0 0 ${drawingWidth} ${drawingHeight}`} fill="none">
        {children}
      </Svg>
    </View>
  );
}
