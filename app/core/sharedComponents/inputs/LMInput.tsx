import { type ReactNode, type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { type StyleProp, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';

import { MAX_FONT_SCALE, useFontScale } from '#/core/styles/fontScale';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { bareField } from './bareField';
import { FloatingLabel } from './FloatingLabel';
import { LMSmallHintText } from './LMSmallHintText';
import { laidOutAnew, useFocus } from './useFocus';
import { useKeyboardDidHide } from './useKeyboardDidHide';
import { withLatinDigits } from './withLatinDigits';

export { FADE_DURATION } from './FloatingLabel';

export const THEMES = {
  default: {
    themeColor: palette.offBlack,
    themeBorderColorActive: palette.offBlack,
    themeBorderColorInactive: palette.darkGray,
    themePlaceholderColorActive: palette.black,
    themePlaceholderColorInactive: palette.darkGray,
  },
  light: {
    themeColor: palette.white,
    themeBorderColorActive: palette.white,
    themeBorderColorInactive: palette.white,
    themePlaceholderColorActive: palette.white,
    themePlaceholderColorInactive: 'rgba(255,255,255,.6)',
  },
} as const;

export interface LMInputProps extends TextInputProps {
  theme?: keyof typeof THEMES;
  /** Shows the placeholder as the text field's own, and leaves no room for a label. */
  standardPlaceholder?: boolean;
  /** Shows the placeholder as the text field's own. */
  hideAnimatedLabel?: boolean;
  borderless?: boolean;
  /** Hint under the field. */
  helper?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** At the right end of the field. */
  children?: ReactNode;
  ref?: Ref<TextInput>;
}

/** The field on a line, with a label that floats above it. */
export const LMInput = ({
  theme = 'default',
  placeholder,
  standardPlaceholder = false,
  hideAnimatedLabel = false,
  borderless = false,
  helper,
  editable = true,
  spellCheck = false,
  autoCorrect = false,
  accessibilityLabel = placeholder,
  wrapperStyle,
  containerStyle,
  style,
  children,
  value,
  maxFontSizeMultiplier = MAX_FONT_SCALE,
  onFocus,
  onBlur,
  ref,
  ...rest
}: LMInputProps) => {
  const { focused, listeners } = useFocus({ onFocus, onBlur });
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current!);
  const focus = useCallback(() => field.current?.focus(), []);
  useKeyboardDidHide(() => field.current?.blur());
  const fontScale = Math.min(useFontScale(), maxFontSizeMultiplier ?? MAX_FONT_SCALE);

  const colours = THEMES[theme] ?? THEMES.default;
  const hasLabel = !standardPlaceholder && !hideAnimatedLabel;
  return (
    <View style={[!standardPlaceholder && s.mt4, wrapperStyle, containerStyle]}>
      <View
        style={[
          s.flx_row,
          s.aic,
          !borderless && s.bb,
          hasLabel && { marginTop: 0.8 * sizes.h2 * fontScale },
          {
            borderColor: focused
              ? colours.themeBorderColorActive
              : colours.themeBorderColorInactive,
          },
        ]}
      >
        <TextInput
          {...rest}
          onChangeText={withLatinDigits(rest)}
          ref={field}
          value={value}
          editable={editable}
          spellCheck={spellCheck}
          autoCorrect={autoCorrect}
          accessibilityLabel={accessibilityLabel}
          placeholder={hasLabel ? undefined : placeholder}
          placeholderTextColor={colours.themePlaceholderColorInactive}
          underlineColorAndroid="transparent"
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          {...listeners}
          style={[
            s.flx_i,
            s.ff_regular,
            s.f3,
            bareField,
            { height: 1.4 * sizes.h2 * fontScale, color: colours.themeColor },
            !hideAnimatedLabel && s.pa0,
            !editable && s.bg_lightGray,
            focused && laidOutAnew,
            style,
          ]}
        />
        {children}
      </View>
      {hasLabel ? (
        <FloatingLabel
          text={placeholder}
          isUp={focused || Boolean(value)}
          color={
            focused ? colours.themePlaceholderColorActive : colours.themePlaceholderColorInactive
          }
          lowTop={sizes.mt2 + 1.6 * sizes.h1 * fontScale}
          highTop={sizes.mt2}
          onPress={editable ? focus : undefined}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
        />
      ) : null}
      {helper ? <LMSmallHintText>{helper}</LMSmallHintText> : null}
    </View>
  );
};
