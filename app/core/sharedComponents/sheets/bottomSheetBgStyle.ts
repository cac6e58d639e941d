import type { ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';

export const bottomSheetBgStyle: ViewStyle = { borderRadius: 20 };

export const handleIndicatorStyle: ViewStyle = {
  height: 6,
  width: 40,
  borderRadius: 3,
  backgroundColor: palette.lightGray,
};
