import { Circle, G, Path, Rect, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

const GOODS = [
  {
    x: 34,
    ground: palette.accessory1,
    fill: palette.accessory6,
    shape: 'M24 14l-14 9 6 10 6-3v22h28V30l6 3 6-10-14-9h-6a6 6 0 0 1-12 0Z',
  },
  {
    x: 114,
    ground: palette.deprecated_secondary,
    fill: palette.secondary,
    shape: 'M19 26h7v-3a10 10 0 0 1 20 0v3h7l3 26H16Zm11 0h12v-3a6 6 0 0 0-12 0Z',
  },
  {
    x: 194,
    ground: palette.primary,
    fill: palette.mossGem,
    shape: 'M12 22q8 6 16 0l6 10q8 5 20 7 7 1 7 9H12Z',
  },
];

/** The two tabs, the second one being tapped, over a row of products. */
export const ProductEducationPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 300 190" fill="none">
    <Rect x={14} width={272} height={190} rx={24} fill={palette.tertiary} />
    <Rect x={34} y={20} width={232} height={40} rx={14} fill={palette.white} />
    <Rect x={70} y={36} width={48} height={8} rx={4} fill={palette.gray80} />
    <Rect x={152} y={25} width={109} height={30} rx={10} fill={palette.primary} />
    <Rect x={176} y={36} width={56} height={8} rx={4} fill={palette.black} />
    <Circle cx={248} cy={52} r={16} fill={palette.secondary} opacity={0.2} />
    <Circle cx={248} cy={52} r={8} fill={palette.secondary} />
    {GOODS.map(({ x, ground, fill, shape }) => (
      <G key={x} transform={`translate(${x} 78)`}>
        <Rect width={72} height={66} rx={12} fill={ground} />
        <Path d={shape} fill={fill} fillRule="evenodd" />
        <Rect y={74} width={58} height={7} rx={3.5} fill={palette.gray30} />
        <Rect y={86} width={30} height={7} rx={3.5} fill={palette.gray} />
      </G>
    ))}
  </Svg>
);
