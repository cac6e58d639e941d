import { Path, Rect, Svg } from 'react-native-svg';

type Props = { lineColor: string; backgroundColor: string };

/** An arrow to the right on a rounded square, 32 by 32 layout units whatever its box. */
export function RoundedArrow({ lineColor, backgroundColor }: Props) {
  return (
    <Svg width="100%" height="100%" fill="none">
      <Rect width={32} height={32} rx={12} fill={backgroundColor} />
      <Path
        d="M9.2 16h13.6M17.3 10.5l5.5 5.5-5.5 5.5"
        stroke={lineColor}
        strokeWidth={1.3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
