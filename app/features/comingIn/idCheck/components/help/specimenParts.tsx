import type { ReactNode } from 'react';
import { Dimensions, View } from 'react-native';
import Svg, { G, Rect, Text } from 'react-native-svg';

import { fontFamilies } from '#/core/styles/fontFamilies';
import { palette } from '#/core/styles/palette';

const WIDTH = 0.9 * Dimensions.get('window').width;
const BOX = { width: 340, height: 214 };

interface WordsProps {
  x: number;
  y: number;
  size?: number;
  isBold?: boolean;
  fill?: string;
  isAtEnd?: boolean;
  children: string;
}

export const Words = ({
  size = 11,
  isBold,
  isAtEnd,
  fill = palette.black,
  ...rest
}: WordsProps) => (
  <Text
    {...rest}
    fill={fill}
    fontSize={size}
    fontFamily={fontFamilies.regular}
    fontWeight={isBold ? 'bold' : 'normal'}
    textAnchor={isAtEnd ? 'end' : 'start'}
  />
);

interface AskedProps {
  x: number;
  y: number;
  width?: number;
  label: string;
  value: string;
}

/** What the form asks for, ringed. */
export const Asked = ({ x, y, width = 100, label, value }: AskedProps) => (
  <G>
    <Rect
      x={x}
      y={y}
      width={width}
      height={38}
      rx={7}
      fill={palette.white}
      stroke={palette.fireRed}
      strokeWidth={2.5}
    />
    <Words x={x + 8} y={y + 14} size={9.5} fill={palette.gray30}>
      {label}
    </Words>
    <Words x={x + 8} y={y + 30} size={13} isBold>
      {value}
    </Words>
  </G>
);

interface CardProps {
  /** For screen readers. */
  description: string;
  ground: string;
  children: ReactNode;
}

export const SpecimenCard = ({ description, ground, children }: CardProps) => (
  <View accessible accessibilityRole="image" accessibilityLabel={description}>
    <Svg
      width={WIDTH}
      height={(WIDTH * BOX.height) / BOX.width}
      viewBox={`0 0 ${BOX.width} ${BOX.height}`}
    >
      <Rect {...BOX} rx={14} fill={ground} />
      <G transform="rotate(-16 170 120)" opacity={0.08}>
        <Words x={50} y={135} size={48} isBold>
          SPECIMEN
        </Words>
      </G>
      {children}
    </Svg>
  </View>
);
