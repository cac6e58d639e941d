import { useEffect, useMemo, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { LinearGradient } from './gradient';
import type { SweepProps } from './sweep.types';

const DURATION = 1200;
const START = { x: -0.5, y: 0 };
const END = { x: 1.5, y: 0 };
const STOPS = [0.4, 0.5, 0.6] as const;

const SWING = Easing.inOut(Easing.ease);

/** To and fro as one movement: a phone repeats that without the script. */
const toAndFro = (time: number) =>
  time < 0.5 ? SWING(2 * time) / 2 : (1 + SWING(2 * time - 1)) / 2;

/** A light band that runs to and fro over the box that holds it. */
export const Sweep = ({ colors }: SweepProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);

  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 2,
        duration: 2 * DURATION,
        easing: toAndFro,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress]);

  const band = useMemo(
    () => (
      <LinearGradient
        style={StyleSheet.absoluteFill}
        colors={colors}
        locations={STOPS}
        start={START}
        end={END}
      />
    ),
    [colors],
  );
  const translateX = progress.interpolate({
    inputRange: [0, 1, 2],
    outputRange: [-width / 2, width / 2, -width / 2],
  });
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { transform: [{ translateX }, { scaleX: 2 }] }]}
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
    >
      {band}
    </Animated.View>
  );
};
