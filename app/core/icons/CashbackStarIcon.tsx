/*
 * Paints a star with a dollar sign from a fixed list of coloured outlines, in a box that takes its
 * proportions from a 64 by 64 view box.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { ProportionalBox } from './ProportionalBox';
import { type ShapeList, Shapes } from './Shapes';

/**
 * The first outline is the gold star moved 1.5 right and 2.5 down (36.2 against 34.7, 7.6 against
 * 5.1), so it shows as a hard shadow. It has to be painted before the gold one, and the sign last,
 * or they would be hidden.
 */
const SHAPES: ShapeList = [
  [
    'black',
    'M36.2 7.6l7.2 13.8 15.3 2.6a3 3 0 0 1 1.7 5.1l-10.9 11.1 2.3 15.4a3 3 0 0 1-4.3 3.1l-14-6.9-14 6.9a3 3 0 0 1-4.3-3.1l2.3-15.4-10.9-11.1a3 3 0 0 1 1.7-5.1l15.3-2.6 7.2-13.8a3 3 0 0 1 5.4 0Z',
  ],
  [
    '#FFB600',
    'M34.7 5.1l7.2 13.8 15.3 2.6a3 3 0 0 1 1.7 5.1l-10.9 11.1 2.3 15.4a3 3 0 0 1-4.3 3.1l-14-6.9-14 6.9a3 3 0 0 1-4.3-3.1l2.3-15.4-10.9-11.1a3 3 0 0 1 1.7-5.1l15.3-2.6 7.2-13.8a3 3 0 0 1 5.4 0Z',
  ],
  [
    'black',
    'M33.8 25v-.8a1.8 1.8 0 0 0-3.6 0v.8q-1.5 .2-2.6 1-2 1.5-2 4 0 2.6 2.1 3.9 1.2 .8 3.9 1.4 2.1 .4 2.8 .8 .3 .2 .4 .4 .1 .1 .1 .5 0 .7-.6 1-.8 .6-2.3 .6-1.1 0-1.8-.4-.7-.4-1-1.4a1.8 1.8 0 0 0-3.4 1.2q.7 2.2 2.6 3.3 .8 .5 1.8 .7v.8a1.8 1.8 0 0 0 3.6 0v-.8q1.5-.2 2.6-1 2.1-1.5 2.1-4 0-2.6-2.2-3.9-1.2-.8-3.9-1.4-2.1-.4-2.8-.8-.3-.2-.4-.4 0-.1 0-.5 0-.7 .5-1 .8-.6 2.3-.6 1.1 0 1.8 .4 .7 .4 1 1.4a1.8 1.8 0 0 0 3.4-1.2q-.7-2.2-2.6-3.3-.8-.5-1.8-.7Z',
  ],
];

type Props = { style?: StyleProp<ViewStyle>; testID?: string };

/** A gold star that pays. */
export function CashbackStarIcon(props: Props) {
  return (
    <ProportionalBox viewBox={[64, 64]} {...props}>
      <Shapes shapes={SHAPES} />
    </ProportionalBox>
  );
}
