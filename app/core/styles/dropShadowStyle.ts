import type { ViewStyle } from 'react-native';

import { palette } from './palette';

export const dropShadowStyle: ViewStyle = {
  shadowColor: palette.black,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.23,
  shadowRadius: 2.62,
  elevation: 4,
};
