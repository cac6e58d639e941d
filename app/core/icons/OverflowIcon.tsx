/*
 * Draws three dots in a row on a rounded tile that is transparent by default.
 */
import { Circle, Rect, Svg } from 'react-native-svg';

type Props = { fill?: string; circleColor?: string };

export function OverflowIcon({ fill = 'transparent', circleColor = 'black' }: Props) {
  // Radius 1 plus half the stroke of 2 makes each dot 4 wide.
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none">
      <Rect width={32} height={32} rx={12} fill={fill} />
      {[10, 16, 22].map(x => (
        <Circle
          key={x}
          cx={x}
          cy={16}
          r={1}
          fill={circleColor}
          stroke={circleColor}
          strokeWidth={2}
        />
      ))}
    </Svg>
  );
}
