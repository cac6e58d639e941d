import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';

interface Props {
  width?: DimensionValue;
  height?: DimensionValue;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const LMSeparator = ({
  width = '100%',
  height = 1,
  color = palette.strokeGray,
  style,
}: Props) => <View style={[{ width, height, backgroundColor: color }, style]} />;
