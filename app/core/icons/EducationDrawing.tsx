/*
 * Renders a list of shapes, then any children, in one square drawing.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

import { type ShapeList, Shapes } from './Shapes';

export type EducationDrawingProps = { size?: number; style?: StyleProp<ViewStyle> };

type Props = EducationDrawingProps & {
  viewBox: string;
  shapes: ShapeList;
  /** Drawn over the shapes. */
  children?: ReactNode;
};

/** A benefit of the service's card, fitted into a square. */
export function EducationDrawing({ size = 50, style, viewBox, shapes, children }: Props) {
  // A view box that isn't square is scaled to fit whole and centred, not stretched. `style` comes
  // last, so it can override the size.
  return (
    <View style={[{ aspectRatio: 1, width: size, height: size }, style]}>
      <Svg width="100%" height="100%" viewBox={viewBox} fill="none">
        <Shapes shapes={shapes} />
        {children}
      </Svg>
    </View>
  );
}
