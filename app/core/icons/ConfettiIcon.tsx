/*
 * Scatters seven coloured strips over a frame of fixed size; it takes no props.
 */
import { Svg } from 'react-native-svg';

import { type ShapeList, Shapes } from './Shapes';

/**
 * Each strip is a closed outline 4 wide, whose ends are half circles of radius 2.
 */
const STRIPS: ShapeList = [
  ['#FFF9D9', 'M6.11 52.42l10.24 8.01a2 2 0 0 1-2.46 3.15l-10.24-8.01a2 2 0 0 1 2.46-3.15Z'],
  ['#FFB600', 'M20.47 7.09l10.03 11.15a2 2 0 0 1-2.97 2.67l-10.03-11.15a2 2 0 0 1 2.97-2.67Z'],
  ['#F4643B', 'M50.35 37.97l10.73-9a2 2 0 0 1 2.57 3.06l-10.73 9a2 2 0 0 1-2.57-3.06Z'],
  ['#FFF9D9', 'M98.94 5.77l12.12 7a2 2 0 0 1-2 3.46l-12.12-7a2 2 0 0 1 2-3.46Z'],
  ['#B2FCE4', 'M122.91 51.86l6.58-13.48a2 2 0 0 1 3.6 1.76l-6.58 13.48a2 2 0 0 1-3.6-1.76Z'],
  ['#FFF9D9', 'M182.51 48.16l9.66 8.7a2 2 0 0 1-2.68 2.98l-9.66-8.7a2 2 0 0 1 2.68-2.98Z'],
  ['#F4643B', 'M223 13v14a2 2 0 0 1-4 0v-14a2 2 0 0 1 4 0Z'],
];

export function ConfettiIcon() {
  // Size and view box match, so a strip is 4 layout units wide too.
  return (
    <Svg width={228} height={67} viewBox="0 0 228 67" fill="none">
      <Shapes shapes={STRIPS} />
    </Svg>
  );
}
