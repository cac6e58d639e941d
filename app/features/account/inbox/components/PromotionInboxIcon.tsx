import type { StyleProp, ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';

import { ProportionalBox } from '#/core/icons/ProportionalBox';
import { palette } from '#/core/styles/palette';

/** A price tag. */
export const PromotionInboxIcon = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <ProportionalBox viewBox={[16, 16]} style={style}>
    <Path
      d="M8.4 1H14a1 1 0 0 1 1 1v5.6a1 1 0 0 1-.3.7l-6.4 6.4a1 1 0 0 1-1.4 0L1.3 9.1a1 1 0 0 1 0-1.4L7.7 1.3A1 1 0 0 1 8.4 1Zm3 5.1a1.5 1.5 0 1 0 0-3 1.5 1.5 0 0 0 0 3Z"
      fill={palette.black}
      fillRule="evenodd"
    />
  </ProportionalBox>
);
