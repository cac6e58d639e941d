import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { s, sizes } from '#/core/styles/tachyons';

export type ButtonType =
  | 'primary'
  | 'primary-dark'
  | 'primary-purple'
  | 'transparent'
  | 'transparent-dark'
  | 'secondary'
  | 'tertiary';

export interface ButtonLook {
  type?: ButtonType;
  disabled?: boolean;
  small?: boolean;
  semiRounded?: boolean;
  fullWidth?: boolean;
  buttonV2?: boolean;
}

const LOOKS: Partial<Record<ButtonType, { button: ViewStyle[]; label: TextStyle }>> = {
  'primary-dark': { button: [s.bg_black, s.b__black], label: s.white },
  'primary-purple': { button: [s.bg_deprecated_secondary, s.b__white], label: s.black },
  transparent: { button: [s.bg_transparent, s.b__white], label: s.white },
  'transparent-dark': { button: [s.bg_transparent, s.b__black], label: s.black },
  secondary: { button: [s.bg_white, s.b__strokeGray], label: s.secondary },
};

export const SMALL_HEIGHT = 34;
const smallShape: ViewStyle = { borderRadius: SMALL_HEIGHT / 3, height: SMALL_HEIGHT };
/** Grows for a label of several lines. */
const v2Shape: ViewStyle = { minHeight: sizes.h3, paddingVertical: 0 };
const shrinking: TextStyle = { flexShrink: 1 };

export const getLabelStyle = (
  { type, disabled, small, semiRounded, buttonV2 }: ButtonLook,
  textStyle?: StyleProp<TextStyle>,
): StyleProp<TextStyle> => [
  s.f5,
  s.tc,
  s.b,
  s.black,
  shrinking,
  type && LOOKS[type]?.label,
  semiRounded && small && s.f6,
  disabled && s.gray40,
  textStyle,
  buttonV2 && [s.f5, s.pv1],
];

export const getButtonStyle = (
  { type, disabled, small, semiRounded, fullWidth, buttonV2 }: ButtonLook,
  height: number,
): StyleProp<ViewStyle> => [
  { borderRadius: height / 2, borderWidth: 1 },
  fullWidth && s.w_100,
  s.ph3,
  s.flx_row,
  s.aic,
  s.jcc,
  small ? s.pv1 : s.pv3,
  s.bg_primary,
  s.b__primary,
  semiRounded && { borderRadius: height / 5 },
  semiRounded && small && [s.pv1, smallShape],
  type && LOOKS[type]?.button,
  disabled && [s.bg_gray80, s.b__gray80],
  buttonV2 && v2Shape,
];
