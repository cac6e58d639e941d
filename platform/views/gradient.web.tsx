import { View, type ViewStyle } from 'react-native';

import type { GradientProps } from './gradient.types';
import { toGradientCss } from './gradientCss.web';

export const LinearGradient = (props: GradientProps) => {
  const { colors: _colors, locations: _locations, start: _start, end: _end, ...rest } = props;
  const fill = { backgroundImage: toGradientCss(props) } as ViewStyle;
  return <View {...rest} style={[rest.style, fill]} />;
};
