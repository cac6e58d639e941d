import { View } from 'react-native';

import type { AnimatedViewProps } from './animatedView.types';

export const AnimatedView = ({ style, children }: AnimatedViewProps) => (
  <View style={style}>{children}</View>
);
