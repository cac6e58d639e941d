/*
 * Draws an arrow running round a dollar sign as one filled path. The grid is 22 units wide, like
 * the default size, so by default one unit is one point, and size 44 doubles the drawing.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { palette } from '../sharedComponents/styles/palette';

type Props = { size?: number; color?: string; style?: StyleProp<ViewStyle> };

/**
 * There is no View around the drawing: the style goes straight to the Svg, and may be left out.
 */
export function ReturnsIcon({ size = 22, color = palette.black, style }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 22 22" fill="none" style={style}>
      <Path
        d="M18 18.15q2.64-2.59 2.97-6.28a1 1 0 0 0-2-.18q-.25 2.95-2.37 5.03-2.12 2.07-5.08 2.26-2.95 .2-5.32-1.58-2.37-1.78-3.01-4.67-.65-2.89 .75-5.5 1.4-2.62 4.16-3.69 2.76-1.07 5.55-.09 1.02 .36 1.86 .93l-.4-.13a1 1 0 0 0-.62 1.9l3.99 1.3a1 1 0 0 0 .1 .03 1 1 0 0 0 1.19-.77l.88-4.11a1 1 0 0 0-1.96-.42l-.41 1.94q-1.61-1.72-3.96-2.55-3.49-1.23-6.94 .11-3.45 1.34-5.2 4.6-1.75 3.27-.95 6.89 .81 3.61 3.77 5.83 2.96 2.22 6.66 1.98 3.69-.24 6.34-2.83ZM11.9 6.35v.39q1.64 .34 2.2 2.03a.9 .9 0 0 1-1.7 .56q-.3-.88-1.4-.88-1.43 0-1.43 .82 0 .49 1.63 .85 3.03 .67 3.02 2.61 0 2.22-2.32 2.56v.36a.9 .9 0 0 1-1.8 0v-.39q-1.64-.34-2.2-2.03a.9 .9 0 0 1 1.7-.56q.3 .88 1.4 .88 .76 0 1.15-.28 .27-.19 .28-.54 0-.49-1.63-.85-3.03-.67-3.02-2.61 0-2.22 2.32-2.56v-.36a.9 .9 0 0 1 1.8 0Z"
        fill={color}
        fillRule="evenodd"
      />
    </Svg>
  );
}
