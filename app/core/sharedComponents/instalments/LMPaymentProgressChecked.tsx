import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Circle, G, Path, Svg } from 'react-native-svg';

import { MEASURES, RING_COLOURS, type RingSize, SIZES } from './ringSizes';

interface Props {
  /** Only the two smallest sizes are drawn. */
  size?: RingSize;
  style?: StyleProp<ViewStyle>;
}

const CHECK_SCALES: Partial<Record<RingSize, number>> = {
  [SIZES.SMALL]: 1.2,
  [SIZES.EXTRA_SMALL]: 1,
};
/** Centred on 0, for a ring 32 wide. */
const CHECK =
  'M-5.2 0.3L-1.7 3.7L5.2 -3.2A0.9 0.9 0 0 0 3.9 -4.5L-1.7 1.1L-3.9 -1A0.9 0.9 0 0 0 -5.2 0.3Z';

/** The full ring of a plan that is paid. */
export const LMPaymentProgressChecked = ({ size = SIZES.SMALL, style }: Props) => {
  const scale = CHECK_SCALES[size];
  if (!scale) return null;
  const width = MEASURES[size].box;
  const centre = width / 2;
  return (
    <View style={style}>
      <Svg width={width} height={width} viewBox={`0 0 ${width} ${width}`}>
        <Circle
          cx={centre}
          cy={centre}
          r={centre - 0.5}
          fill={RING_COLOURS.face}
          stroke={RING_COLOURS.frame}
        />
        <Circle
          cx={centre}
          cy={centre}
          r={centre - 5}
          fill="none"
          stroke={RING_COLOURS.arc}
          strokeWidth={4}
        />
        <G transform={`translate(${centre} ${centre}) scale(${scale})`}>
          <Path d={CHECK} fill="black" />
        </G>
      </Svg>
    </View>
  );
};
