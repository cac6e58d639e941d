import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { shopFeedScroll } from '../scrollValues';

const FADED = 20;

const opacity = shopFeedScroll.interpolate({
  inputRange: [0, FADED],
  outputRange: [1, 0],
  extrapolate: 'clamp',
});
/** Unseen, a tip must not catch the taps that are meant for what lies under it. */
const translateY = shopFeedScroll.interpolate({
  inputRange: [FADED, FADED + 1],
  outputRange: [0, -2000],
  extrapolate: 'clamp',
});

/** Holds a tip over the start of the feed. Further down it would cover what it doesn't point to. */
export const TipLayer = ({ children }: { children: ReactNode }) => (
  <Animated.View
    pointerEvents="box-none"
    style={[s.absolute_fill, s.jcfe, styles.above, { opacity, transform: [{ translateY }] }]}
  >
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({ above: { zIndex: 1000, elevation: 10 } });
