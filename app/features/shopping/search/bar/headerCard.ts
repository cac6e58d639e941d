import type { Animated } from 'react-native';

import { sizes } from '#/core/styles/tachyons';

export const CARD_RADIUS = 16;
/** Shrinks on a small phone, as the room does that the feed leaves for the card. */
export const CARD_INSET = 0.75 * sizes.pa3;

/** How far the search row has slid up behind the header. */
export type Translation = Animated.AnimatedMultiplication<number>;
