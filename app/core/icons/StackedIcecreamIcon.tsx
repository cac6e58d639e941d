/*
 * Layers coloured outlines into an ice cream cone and scales it through the proportional box.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { ProportionalBox } from './ProportionalBox';
import { type ShapeList, Shapes } from './Shapes';

/**
 * Later shapes cover earlier ones: cone, waffle lines, then the scoops from the bottom up and the
 * sprinkles. The middle scoop starts at y 14 and the top one ends at 21, so that overlap shows the
 * top one's colour. `Shapes` uses the outline as key, so no outline may occur twice.
 */
const SHAPES: ShapeList = [
  ['#FFB600', 'M12 40h24a2 2 0 0 1 1.9 2.7l-12 30a2 2 0 0 1-3.8 0l-12-30a2 2 0 0 1 1.9-2.7Z'],
  [
    '#8A181A',
    'M15.3 55.6l-.5-1.2 1.4-1.4-2.6-2.6a.6 .6 0 0 1 .8-.8l2.6 2.6 6.2-6.2-3.6-3.6a.6 .6 0 0 1 .8-.8l3.6 3.6 3.6-3.6a.6 .6 0 0 1 .8 .8l-3.6 3.6 6.2 6.2 2.6-2.6a.6 .6 0 0 1 .8 .8l-2.6 2.6 1.4 1.4-.5 1.2-1.7-1.8-6.2 6.2 4.4 4.4-.5 1.2-4.7-4.8-4.7 4.8-.5-1.2 4.4-4.4-6.2-6.2ZM17.8 53l6.2-6.2 6.2 6.2-6.2 6.2Z',
  ],
  [
    '#F4643B',
    'M13 40.3a11.5 11.5 0 1 1 22 0 2 2 0 0 1 .6 2.9q-1.4 1.9-3.4 2.3-.3 .1-.6 .1a11.5 11.5 0 0 1-15.2 0q-.3 0-.6-.1-2-.4-3.4-2.3a2 2 0 0 1 .6-2.9Z',
  ],
  ['#FFF9D9', 'M14 24a10 10 0 1 0 10-10 10 10 0 0 0-10 10Z'],
  ['#4EF8C1', 'M15.5 12.5a8.5 8.5 0 1 0 8.5-8.5 8.5 8.5 0 0 0-8.5 8.5Z'],
  [
    'black',
    'M21 7.5l-1.5 1.5a.7 .7 0 0 0 1 1l1.5-1.5a.7 .7 0 0 0-1-1ZM28.7 12.8l-2-.5a.8 .8 0 0 0-.4 1.4l2 .5a.8 .8 0 0 0 .4-1.4ZM24.3 22v-2a.7 .7 0 0 0-1.5 0v2a.7 .7 0 0 0 1.5 0ZM20.1 23.6l-1.5-2a.8 .8 0 0 0-1.2 .9l1.5 2a.8 .8 0 0 0 1.2-.9ZM29.7 24.3l-2 1a.7 .7 0 0 0 .6 1.4l2-1a.8 .8 0 0 0-.6-1.4Z',
  ],
];

type Props = { style?: StyleProp<ViewStyle>; testID?: string };

/** An ice cream of three scoops. */
export function StackedIcecreamIcon(props: Props) {
  // The ratio is 48 / 80 = .6: a width of 24 gives a height of 40.
  return (
    <ProportionalBox viewBox={[48, 80]} {...props}>
      <Shapes shapes={SHAPES} />
    </ProportionalBox>
  );
}
