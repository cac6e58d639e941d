import type { StyleProp, ViewStyle } from 'react-native';

import { paidSlip } from './paidSlip';
import { ProportionalBox } from './ProportionalBox';
import { Shapes } from './Shapes';

const SHAPES = paidSlip(
  'M69.6 27.8l-35.6 5a2 2 0 0 0 .6 4l35.6-5.1a2 2 0 0 0-.6-3.9ZM71.3 39.7l-35.6 5a2 2 0 0 0 .5 3.9l35.7-5a2 2 0 0 0-.6-3.9ZM59.1 53.5l-21.8 3.1a2 2 0 0 0 .6 3.9l21.8-3a2 2 0 0 0-.6-4Z',
);

type Props = { style?: StyleProp<ViewStyle>; testID?: string };

/** A paid slip without words, for the languages that "All paid up" isn't written in. */
export function AllPaid(props: Props) {
  return (
    <ProportionalBox viewBox={[120, 120]} {...props}>
      <Shapes shapes={SHAPES} />
    </ProportionalBox>
  );
}
