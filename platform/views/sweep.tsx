import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { LinearGradient } from './gradient';
import type { SweepProps } from './sweepTypes';

const DURATION = 1200;
const START = { x: -0.5, y: 0 };
const END = { x: 1.5, y: 0 };
const STOPS = [0.4, 0.5, 0.6] as const;

const step = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: DURATION,
    useNativeDriver: true,
    isInteraction: false,
  });

/** A light band that runs to and fro over the box that holds it. */
export const Sweep = ({ colors }: SweepProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);

  useEffect(() => {
    const loop = Animated.loop(Animated.sequence([step(progress, 1), step(progress, 0)]));
    loop.start();
    return () => loop.stop();
  }, [progress]);

  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-width / 2, width / 2],
  });
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { transform: [{ translateX }, { scaleX: 2 }] }]}
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
    >
      <LinearGradient
        style={StyleSheet.absoluteFill}
        colors={colors}
        locations={STOPS}
        start={START}
        end={END}
      />
    </Animated.View>
  );
};
