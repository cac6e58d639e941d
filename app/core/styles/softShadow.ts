import type { ViewStyle } from 'react-native';

import { palette } from './palette';

/** Lifts a panel off the page. */
export const softShadow: ViewStyle = {
  shadowColor: palette.black,
  shadowOffset: { width: 0, height: 8 },
  shadowOpacity: 0.08,
  shadowRadius: 32,
  elevation: 4,
};
