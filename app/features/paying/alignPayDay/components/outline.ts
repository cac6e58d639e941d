import type { ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';

/** As the rows of the payment methods have it. */
export const outline: ViewStyle = {
  borderColor: palette.gray80,
  borderRadius: 12,
  borderWidth: 0.5,
};
