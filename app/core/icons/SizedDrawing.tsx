/*
 * Gives flat drawings a common box and surface.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

/**
 * What an icon accepts from its callers, where both lengths are optional.
 */
export type DrawingSize = { width?: number; height?: number; style?: StyleProp<ViewStyle> };

/**
 * Here both lengths are required, so each icon has to settle its own defaults before it renders
 * the drawing.
 */
type Props = Required<Pick<DrawingSize, 'width' | 'height'>> & {
  viewBox: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A drawing of the given size; `style` resizes the box around it only. */
export function SizedDrawing({ width, height, viewBox, style, children }: Props) {
  return (
    <View style={[{ width, height }, style]}>
      <Svg width={width} height={height} viewBox={viewBox} fill="none">
        {children}
      </Svg>
    </View>
  );
}
