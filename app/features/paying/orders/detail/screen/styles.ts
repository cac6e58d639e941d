import type { StyleProp, ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

export const rounded: ViewStyle = { borderRadius: 12 };

export const outlined: ViewStyle = { ...rounded, borderWidth: 0.5, borderColor: palette.gray80 };

/** Falls upwards only, on what a panel or a bar lies over. */
export const shadow: ViewStyle = { boxShadow: `0 -6px 10px -4px ${palette.blackTransparent10}` };

export const barButton: StyleProp<ViewStyle> = [s.flx_i, s.pv1, s.ph2, rounded];
