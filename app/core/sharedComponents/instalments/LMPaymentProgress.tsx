import { View, type ViewStyle } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { MEASURES, RING_COLOURS, type RingSize, SIZES } from './ringSizes';

export { SIZES };

interface Props {
  size?: RingSize;
  /** Number of the instalment. */
  index?: number;
  maxStep?: number;
}

const frame: ViewStyle = { borderWidth: 1, borderColor: RING_COLOURS.frame, borderRadius: 50 };
const startAtTop: ViewStyle = { transform: [{ rotate: '-90deg' }] };

export const getFilledShare = (index: number, maxStep: number) =>
  index <= maxStep && maxStep > 0 ? index / maxStep : 0;

/** A ring that fills clockwise with each instalment, around its number. */
export const LMPaymentProgress = ({ size = SIZES.EXTRA_LARGE, index = 0, maxStep = 4 }: Props) => {
  const { box, ring, stroke, fontSize, lineHeight } = MEASURES[size];
  const strokeWidth = Math.round((stroke / box) * 1000) / 10;
  const radius = 50 - strokeWidth / 2;
  const circumference = 2 * Math.PI * radius;
  const circle = { cx: 50, cy: 50, r: radius, fill: 'none', strokeWidth };
  return (
    <View style={[s.aic, s.jcc, frame, { width: box, height: box }]}>
      <View style={startAtTop}>
        <Svg width={ring} height={ring} viewBox="0 0 100 100">
          <Circle {...circle} stroke={RING_COLOURS.track} />
          <Circle
            {...circle}
            stroke={RING_COLOURS.arc}
            strokeDasharray={[circumference, circumference]}
            strokeDashoffset={(1 - getFilledShare(index, maxStep)) * circumference}
          />
        </Svg>
      </View>
      <View style={[s.absolute_fill, s.aic, s.jcc]}>
        <LMText
          maxFontSizeMultiplier={1.2}
          style={[s.b, { color: RING_COLOURS.frame, fontSize, lineHeight }]}
        >
          {index}
        </LMText>
      </View>
    </View>
  );
};
