import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

import { STANDARD_ANIMATION_DURATION } from '#/core/constants/limits';
import { isWeb } from '#/core/helpers/platform';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCurrentSnackBar } from './selectors';
import { SnackBar } from './SnackBar';

interface Props {
  channel?: string;
  position?: 'top' | 'bottom';
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Shows the snack bars of its channel where a screen places it. */
export const SnackBarContainer = ({
  channel = 'default',
  position = 'bottom',
  containerStyle,
  style,
}: Props) => {
  const current = useAppSelector(getCurrentSnackBar);
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: current ? 1 : 0,
      duration: STANDARD_ANIMATION_DURATION,
      easing: Easing.elastic(1),
      useNativeDriver: !isWeb,
    });
    fade.start();
    return () => fade.stop();
  }, [current, opacity]);

  return (
    <Animated.View
      pointerEvents="box-none"
      style={[
        s.absolute,
        s.w_100,
        position === 'top' ? s.top_0 : s.bottom_0,
        { opacity },
        containerStyle,
      ]}
    >
      {current?.channel === channel ? <SnackBar snackBarConfig={current} style={style} /> : null}
    </Animated.View>
  );
};
