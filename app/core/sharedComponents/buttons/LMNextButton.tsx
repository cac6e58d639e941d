import {
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { Circle, Polyline, Svg } from 'react-native-svg';

import { t } from '#/core/i18n/I18n';
import { palette } from '#/core/styles/palette';
import { LMActivityIndicator } from './LMActivityIndicator';

interface Props extends TouchableOpacityProps {
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

const SIZE = 60;

export const LMNextButton = ({
  isLoading,
  disabled,
  testID = 'nextButton',
  accessibilityLabel = t('sharedComponents.next'),
  ...rest
}: Props) => {
  if (isLoading) return <LMActivityIndicator style={{ width: SIZE }} />;
  const color = disabled ? palette.gray : palette.secondary;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...rest}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      testID={testID}
    >
      <Svg width={SIZE} height={SIZE} viewBox="0 0 50 50">
        <Circle cx={25} cy={25} r={24.5} fill={palette.white} stroke={color} />
        <Polyline
          points="23.1082,32 30,25.0545 23,18"
          fill="none"
          stroke={color}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </TouchableOpacity>
  );
};
