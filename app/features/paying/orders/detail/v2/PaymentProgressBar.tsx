import { Animated, View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import type { ProgressProps } from '../header/types';
import { useProgress } from '../header/useProgress';

export const PaymentProgressBar = (props: ProgressProps) => {
  const { width, spoken } = useProgress(props);
  return (
    <View
      {...spoken}
      style={[s.br5, s.of_hidden, { backgroundColor: props.progressUnderlayColor }]}
    >
      <Animated.View style={[s.bg_black, s.br5, { height: 8, width }]} />
    </View>
  );
};
