import { Path } from 'react-native-svg';

import type { Shape } from './shapes';

export const DrawnShapes = ({ shapes }: { shapes: readonly Shape[] }) =>
  shapes.map(([outline, color, lineWidth]) => (
    <Path
      key={outline + color}
      d={outline}
      fill={lineWidth ? 'none' : color}
      stroke={lineWidth ? color : 'none'}
      strokeWidth={lineWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  ));
