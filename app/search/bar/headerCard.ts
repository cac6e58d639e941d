import type { Animated } from 'react-native';

export const CARD_RADIUS = 16;
export const CARD_INSET = 12;

/** How far the search row has slid up behind the header. */
export type Translation = Animated.AnimatedMultiplication<number>;
