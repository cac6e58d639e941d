import type { StyleProp, ViewStyle } from 'react-native';

import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { palette } from '#/core/styles/palette';

const DOT = { height: 1, width: 1 };

export const FineDots = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <LMDottedLine dotColor={palette.black} dotDimensions={DOT} spacing={2} style={style} />
);
