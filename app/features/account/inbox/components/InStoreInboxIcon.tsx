import type { StyleProp, ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';

import { ProportionalBox } from '#/core/icons/ProportionalBox';
import { palette } from '#/core/styles/palette';

/** A shop front with its awning and door. */
export const InStoreInboxIcon = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <ProportionalBox viewBox={[16, 16]} style={style}>
    <Path
      d="M2.6 1h10.8L15 5.2a1.8 1.8 0 0 1-3.5.7 1.8 1.8 0 0 1-3.5 0 1.8 1.8 0 0 1-3.5 0A1.8 1.8 0 0 1 1 5.2L2.6 1ZM2 8.4c1 .3 1.9 0 2.5-.6 1 .9 2.5.9 3.5 0 1 .9 2.5.9 3.5 0 .6.6 1.5.9 2.5.6V14a1 1 0 0 1-1 1H9.8v-4.2H6.2V15H3a1 1 0 0 1-1-1V8.4Z"
      fill={palette.black}
      fillRule="evenodd"
    />
  </ProportionalBox>
);
