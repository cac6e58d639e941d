import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import type { TextValues } from '#/core/i18n/I18n';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMHorizontalLoader } from '../text/LMHorizontalLoader';
import { LMText } from '../text/LMText';
import { type ButtonLook, getButtonStyle, getLabelStyle, SMALL_HEIGHT } from './buttonStyles';
import { reachFromHeight } from './hitSlop';
import { LMActivityIndicator } from './LMActivityIndicator';

export interface LMButtonProps extends ButtonLook {
  I18nId?: string;
  interpolationValues?: TextValues;
  /** A string joins the label. Anything else is drawn as it is, where there is no text id. */
  children?: ReactNode;
  /** Drawn after the label. */
  suffix?: ReactNode;
  /** Without it the button can't be pressed. */
  onPress?: () => void;
  /** Draws the shimmer in the button's place, or a spinner on a dark one. It can still be pressed: see `useActOnce`. */
  loading?: boolean;
  /** Keeps the button visible under the shimmer. */
  shimmerOnTop?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

const HEIGHT_BEFORE_LAYOUT = 48;
/** Buttons of a fixed height hold words up to this many times their size. */
const FIXED_HEIGHT_FONT_SCALE = 1.4;

const noMargins: ViewStyle = {
  margin: 0,
  marginHorizontal: 0,
  marginVertical: 0,
  marginTop: 0,
  marginRight: 0,
  marginBottom: 0,
  marginLeft: 0,
};
const noInsets: ViewStyle = { paddingTop: 0, paddingRight: 0, paddingBottom: 0, paddingLeft: 0 };

/** Covers the label, which keeps the button's size and its name. */
const ButtonSpinner = () => (
  <View aria-hidden style={[s.absolute_fill, s.aic, s.jcc, s.bg_black]} testID="btnSpinner">
    <LMActivityIndicator color={palette.white} ringColor={palette.gray30} style={{ width: 24 }} />
  </View>
);

export const LMButton = ({
  type,
  I18nId,
  interpolationValues,
  children,
  suffix,
  onPress,
  disabled = false,
  loading = false,
  shimmerOnTop = false,
  small = false,
  semiRounded = false,
  fullWidth = false,
  buttonV2 = false,
  textStyle,
  style,
  activeOpacity = 0.2,
  accessibilityLabel,
  accessibilityHint,
  testID,
}: LMButtonProps) => {
  const hasFixedHeight = semiRounded && small;
  const [height, setHeight] = useState(hasFixedHeight ? SMALL_HEIGHT : HEIGHT_BEFORE_LAYOUT);
  const hasSpinner = loading && type === 'primary-dark' && !shimmerOnTop;
  const hasShimmer = loading && !hasSpinner;
  const look = { type, disabled: disabled && !hasSpinner, small, semiRounded, fullWidth, buttonV2 };

  const label =
    I18nId || typeof children === 'string' ? (
      <LMText
        I18nId={I18nId}
        interpolationValues={interpolationValues}
        maxFontSizeMultiplier={hasFixedHeight ? FIXED_HEIGHT_FONT_SCALE : undefined}
        style={getLabelStyle(look, textStyle)}
      >
        {children}
      </LMText>
    ) : (
      children
    );

  const content = (
    <>
      {label}
      {suffix}
      {hasSpinner ? <ButtonSpinner /> : null}
    </>
  );

  const container = {
    accessibilityLabel,
    accessibilityHint,
    'aria-busy': loading,
    testID,
    style: [
      getButtonStyle(look, height),
      style,
      hasSpinner && s.of_hidden,
      hasShimmer && noMargins,
    ],
    onLayout: hasFixedHeight
      ? undefined
      : (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height),
  };
  const button = onPress ? (
    <TouchableOpacity
      {...container}
      accessibilityRole="button"
      activeOpacity={activeOpacity}
      disabled={disabled}
      hitSlop={reachFromHeight(height)}
      onPress={onPress}
    >
      {content}
    </TouchableOpacity>
  ) : (
    <View {...container}>{content}</View>
  );
  if (!hasShimmer) return button;
  return (
    <LMHorizontalLoader
      shimmerOnTop={shimmerOnTop}
      style={[{ borderRadius: height / 2 }, style, noInsets]}
    >
      {button}
    </LMHorizontalLoader>
  );
};
