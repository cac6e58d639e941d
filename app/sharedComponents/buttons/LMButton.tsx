import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import type { TextValues } from '../../i18n/I18n';
import { LMHorizontalLoader } from '../text/LMHorizontalLoader';
import { LMText } from '../text/LMText';
import { type ButtonLook, getButtonStyle, getLabelStyle } from './buttonStyles';
import { reachFromHeight } from './hitSlop';

export interface LMButtonProps extends ButtonLook {
  I18nId?: string;
  interpolationValues?: TextValues;
  /** A string joins the label. Anything else is drawn as it is, where there is no text id. */
  children?: ReactNode;
  /** Drawn after the label. */
  suffix?: ReactNode;
  /** Without it the button can't be pressed. */
  onPress?: () => void;
  /** Draws the shimmer in the button's place. The button can still be pressed: pass `disabled` to refuse it. */
  loading?: boolean;
  /** Keeps the button visible under the shimmer. */
  shimmerOnTop?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  accessibilityLabel?: string;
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
  testID,
}: LMButtonProps) => {
  const [height, setHeight] = useState(HEIGHT_BEFORE_LAYOUT);
  const look = { type, disabled, small, semiRounded, fullWidth, buttonV2 };
  const hasFixedHeight = semiRounded && small;

  const content =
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

  const container = {
    accessibilityLabel,
    testID,
    style: [getButtonStyle(look, height), style, loading && noMargins],
    onLayout: (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height),
  };
  return (
    <LMHorizontalLoader
      loading={loading}
      shimmerOnTop={shimmerOnTop}
      style={[{ borderRadius: height / 2 }, style, noInsets]}
    >
      {onPress ? (
        <TouchableOpacity
          {...container}
          accessibilityRole="button"
          activeOpacity={activeOpacity}
          disabled={disabled}
          hitSlop={reachFromHeight(height)}
          onPress={onPress}
        >
          {content}
          {suffix}
        </TouchableOpacity>
      ) : (
        <View {...container}>
          {content}
          {suffix}
        </View>
      )}
    </LMHorizontalLoader>
  );
};
