import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type ViewStyle } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { s } from '#/core/styles/tachyons';

interface Props {
  visible?: boolean;
  children?: ReactNode;
}

const panel: ViewStyle = { borderTopLeftRadius: 15, borderTopRightRadius: 15 };

const Panel = ({ children }: { children?: ReactNode }) => {
  const [height, setHeight] = useState(0);
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const rise = Animated.timing(progress, {
      toValue: 1,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: !isWeb,
    });
    rise.start();
    return () => rise.stop();
  }, [progress]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [1.5 * height, 0] });
  return (
    <Animated.View
      onLayout={event => setHeight(event.nativeEvent.layout.height || height)}
      style={[
        s.absolute,
        s.bottom_0,
        s.w_100,
        s.bg_secondary,
        s.pa3,
        panel,
        { transform: [{ translateY }] },
      ]}
    >
      {children}
    </Animated.View>
  );
};

/** A panel that rises from the bottom of its parent, and goes at once. */
export const LMCardToast = ({ visible, children }: Props) =>
  visible ? <Panel>{children}</Panel> : null;
