import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import { palette } from '../../styles/palette';
import { useRotateAnimation } from './useRotateAnimation';

interface Props {
  color?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const RING = '#E6EAEC';
const square: ViewStyle = { width: 60, aspectRatio: 1 };

export const LMActivityIndicator = ({
  color = palette.secondary,
  accessibilityLabel = 'loadingIndicator',
  style,
  testID,
}: Props) => {
  const rotate = useRotateAnimation();
  return (
    <View style={[square, style]} testID={testID}>
      <Animated.View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={accessibilityLabel}
        style={{ transform: [{ rotate }] }}
      >
        <Svg width="100%" height="100%" viewBox="0 0 52 52" fill="none">
          <Circle cx={26} cy={26} r={25} stroke={RING} />
          <Path d="M51 26A25 25 0 0 1 26 51" stroke={color} strokeLinecap="round" />
        </Svg>
      </Animated.View>
    </View>
  );
};
