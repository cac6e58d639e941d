/*
 * Shows one of three symbols on a grey disc, picked by `index`.
 */
import { Path, Rect, Svg } from 'react-native-svg';

const SPROUT =
  'M23 34V27C23 19 28 14 36 14V21C36 29 31 34 23 34ZM21 34V30C21 24.5 17.5 21 12 21V25C12 30.5 15.5 34 21 34Z';
const STAR =
  'M25.06 13.84l3.02 5.75 6.39 1.09a1.2 1.2 0 0 1 .66 2.02l-4.53 4.64 .94 6.42a1.2 1.2 0 0 1-1.72 1.25l-5.82-2.87-5.82 2.87a1.2 1.2 0 0 1-1.72-1.25l.94-6.42-4.53-4.64a1.2 1.2 0 0 1 .66-2.02l6.39-1.09 3.02-5.75a1.2 1.2 0 0 1 2.12 0Z';
const BAG =
  'M23.9 11h.2a4.9 4.9 0 0 1 4.9 4.9v2.1h2.8a1.5 1.5 0 0 1 1.49 1.32l1.7 14a1.5 1.5 0 0 1-1.49 1.68h-19a1.5 1.5 0 0 1-1.49-1.68l1.7-14a1.5 1.5 0 0 1 1.49-1.32h2.8v-2.1a4.9 4.9 0 0 1 4.9-4.9ZM21 18h6v-3h-.03a2.4 2.4 0 0 0-2.37-2h-1.2a2.4 2.4 0 0 0-2.37 2h-.03Z';

/**
 * Holds just the numbers that differ from the sprout, which is the fallback.
 */
const GLYPHS = new Map([
  [2, STAR],
  [3, BAG],
]);

/**
 * A missing `index` counts as 1, which isn't in the map and so gives the sprout, as do 0 and 4; 2
 * gives the star.
 */
export function CreditCheckIcon({ index }: { index?: number }) {
  return (
    <Svg width={48} height={48} viewBox="0 0 48 48" fill="none">
      <Rect width={48} height={48} rx={24} fill="#F0F0F0" />
      <Path d={GLYPHS.get(index ?? 1) ?? SPROUT} fill="black" fillRule="evenodd" />
    </Svg>
  );
}
