import { Path } from 'react-native-svg';

/** Fill and outline of each shape of a flat drawing, back to front. */
export type ShapeList = readonly (readonly [fill: string, outline: string])[];

export function Shapes({ shapes }: { shapes: ShapeList }) {
  return shapes.map(([fill, outline]) => (
    <Path key={outline} d={outline} fill={fill} fillRule="evenodd" />
  ));
}
