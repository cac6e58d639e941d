import { StyleSheet, View, type ViewStyle } from 'react-native';

import { toGradientCss } from './gradientCss.web';
import type { SweepProps } from './sweep.types';

/** The browser runs the band by itself: a screen full of placeholders costs no script. */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    animationKeyframes: [
      {
        from: { transform: 'translateX(-50%) scaleX(2)' },
        to: { transform: 'translateX(50%) scaleX(2)' },
      },
    ],
    animationDuration: '1200ms',
    animationTimingFunction: 'ease-in-out',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});

const fills = new Map<string, ViewStyle>();

const getFill = (colors: SweepProps['colors']) => {
  const key = colors.join();
  const known = fills.get(key);
  if (known) return known;
  const fill = {
    backgroundImage: toGradientCss({
      colors,
      locations: [0.4, 0.5, 0.6],
      start: { x: -0.5, y: 0 },
      end: { x: 1.5, y: 0 },
    }),
  } as ViewStyle;
  fills.set(key, fill);
  return fill;
};

export const Sweep = ({ colors }: SweepProps) => <View style={[styles.layer, getFill(colors)]} />;
