import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import { t } from '#/core/i18n/I18n';
import { palette } from '#/core/styles/palette';
import { useRotateAnimation } from './useRotateAnimation';

interface Props {
  color?: string;
  ringColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const PEN = 4;
const square: ViewStyle = { width: 60, aspectRatio: 1 };

export const LMActivityIndicator = ({
  color = palette.secondary,
  ringColor = '#E6EAEC',
  style,
  testID = 'loadingIndicator',
}: Props) => {
  const turning = useRotateAnimation();
  return (
    <View style={[square, style]} testID={testID}>
      <Animated.View
        accessible
        accessibilityRole="progressbar"
        // The first one turns while the texts themselves load.
        accessibilityLabel={t('sharedComponents.loading', { defaultValue: '' })}
        style={turning}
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
