import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import { isWeb } from '../../helpers/platform';
import { palette } from '../../styles/palette';
import { TURN_DURATION, useRotateAnimation } from './useRotateAnimation';

interface Props {
  color?: string;
  ringColor?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const PEN = 4;
const square: ViewStyle = { width: 60, aspectRatio: 1 };

/**
 * The browser turns it by itself. Turned by script it would draw anew at every frame, also under other
 * screens, and on a slow machine React would never get to finish a screen whose script has just loaded.
 */
const inBrowser =
  isWeb &&
  StyleSheet.create({
    turning: {
      animationKeyframes: [
        { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
      ],
      animationDuration: `${TURN_DURATION}ms`,
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite',
    } as ViewStyle,
  }).turning;

export const LMActivityIndicator = ({
  color = palette.secondary,
  ringColor = '#E6EAEC',
  accessibilityLabel = 'loadingIndicator',
  style,
  testID,
}: Props) => {
  const rotate = useRotateAnimation(!inBrowser);
  return (
    <View style={[square, style]} testID={testID}>
      <Animated.View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={accessibilityLabel}
        style={inBrowser || { transform: [{ rotate }] }}
      >
        <Svg width="100%" height="100%" viewBox="0 0 52 52" fill="none">
          <Circle cx={26} cy={26} r={24} stroke={ringColor} strokeWidth={PEN} />
          <Path
            d="M50 26A24 24 0 0 1 26 50"
            stroke={color}
            strokeWidth={PEN}
            strokeLinecap="round"
          />
        </Svg>
      </Animated.View>
    </View>
  );
};
