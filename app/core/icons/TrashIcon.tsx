/*
 * Draws a black dustbin with a lid, a handle and two slots.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { ProportionalBox } from './ProportionalBox';

type Props = { style?: StyleProp<ViewStyle>; testID?: string };

export function TrashIcon(props: Props) {
  // With no `width` among its props, the icon is 24 wide until `style` gives a length. The lid
  // ends at y 7 and the bin starts at 7.8, which keeps them apart.
  return (
    <ProportionalBox viewBox={[24, 24]} {...props}>
      <Path
        d="M8.1 5v-.8q0-.79 .56-1.34 .55-.56 1.34-.56h4q.79 0 1.34 .56 .56 .55 .56 1.34v.8h4.1a1 1 0 0 1 0 2h-16a1 1 0 0 1 0-2ZM9.9 5h4.2v-.8q0-.1-.1-.1h-4q-.1 0-.1 .1ZM17.7 7.8h-11.4a1.2 1.2 0 0 0-1.2 1.29l.8 10.8a1.2 1.2 0 0 0 1.2 1.11h9.8a1.2 1.2 0 0 0 1.2-1.11l.8-10.8a1.2 1.2 0 0 0-1.2-1.29ZM10.8 12v5a.8 .8 0 0 1-1.6 0v-5a.8 .8 0 0 1 1.6 0ZM14.8 12v5a.8 .8 0 0 1-1.6 0v-5a.8 .8 0 0 1 1.6 0Z"
        fill={palette.black}
        fillRule="evenodd"
      />
    </ProportionalBox>
  );
}
