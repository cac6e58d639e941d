import type { ReactNode, Ref } from 'react';
import { type StyleProp, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';

import { MAX_FONT_SCALE, useFontScale } from '#/core/styles/fontScale';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { bareField } from './bareField';
import { BOX_RADIUS, getBoxLayout } from './boxLayout';
import { ClearButton } from './ClearButton';
import { FloatingLabel } from './FloatingLabel';
import { useFocus } from './useFocus';
import { withLatinDigits } from './withLatinDigits';

interface Theme {
  themeBorderColorActive: string;
  themeBorderColorInactive: string;
  /** Without a width, the box has no border. */
  themeBorderStrokeWeightActive?: number;
  themeBorderStrokeWeightInactive?: number;
  themePlaceholderColorActive: string;
  themePlaceholderColorInactive: string;
}

export type TextInputTheme = 'default' | 'error' | 'light';

export const THEMES: Record<TextInputTheme, Theme> = {
  default: {
    themeBorderColorActive: palette.black,
    themeBorderColorInactive: palette.gray80,
    themeBorderStrokeWeightActive: 1,
    themeBorderStrokeWeightInactive: 0.5,
    themePlaceholderColorActive: palette.gray40,
    themePlaceholderColorInactive: palette.gray40,
  },
  error: {
    themeBorderColorActive: palette.accessory5,
    themeBorderColorInactive: palette.accessory5,
    themeBorderStrokeWeightActive: 0.5,
    themeBorderStrokeWeightInactive: 0.5,
    themePlaceholderColorActive: palette.accessory5,
    themePlaceholderColorInactive: palette.accessory5,
  },
  light: {
    themeBorderColorActive: palette.white,
    themeBorderColorInactive: palette.white,
    themePlaceholderColorActive: palette.white,
    themePlaceholderColorInactive: 'rgba(255,255,255,.6)',
  },
};

export interface LMTextInputProps extends TextInputProps {
  theme?: TextInputTheme;
  /** Shows the placeholder as the text field's own. */
  standardPlaceholder?: boolean;
  /** Runs whenever the field loses the focus, before `onBlur`. */
  frontendValidation?: () => void;
  /** Empties the caller's value. Its button shows while the field has the focus. */
  clearInput?: () => void;
  wrapperStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** After the text field, in its row. */
  children?: ReactNode;
  ref?: Ref<TextInput>;
}

/** The field in a box, with a label that floats inside it. */
export const LMTextInput = ({
  theme = 'default',
  placeholder,
  standardPlaceholder = false,
  editable = true,
  multiline = false,
  frontendValidation,
  clearInput,
  accessibilityLabel = placeholder,
  wrapperStyle,
  containerStyle,
  style,
  children,
  value,
  maxFontSizeMultiplier = MAX_FONT_SCALE,
  onFocus,
  onBlur,
  ...rest
}: LMTextInputProps) => {
  const { focused, listeners } = useFocus({
    onFocus,
    onBlur: event => {
      frontendValidation?.();
      onBlur?.(event);
    },
  });
  const layout = getBoxLayout(useFontScale());
  const colours = THEMES[theme];
  const placeholderColour = editable
    ? colours.themePlaceholderColorActive
    : colours.themePlaceholderColorInactive;
  const paddingTop = multiline ? layout.paddingTop + sizes.pt3 : layout.paddingTop;
  return (
    <View style={[wrapperStyle, containerStyle]}>
      <View style={s.flx_row}>
        <TextInput
          {...rest}
          onChangeText={withLatinDigits(rest)}
          value={value}
          editable={editable}
          multiline={multiline}
          accessibilityLabel={accessibilityLabel}
          placeholder={standardPlaceholder ? placeholder : undefined}
          placeholderTextColor={placeholderColour}
          underlineColorAndroid="transparent"
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          {...listeners}
          style={[
            s.flx_i,
            s.mt3,
            s.pa0,
            s.ph3,
            s.ff_regular,
            s.f5,
            theme === 'light' ? s.white : s.black,
            bareField,
            box,
            multiline ? { minHeight: layout.height } : { height: layout.height },
            { paddingTop: standardPlaceholder ? 0 : paddingTop },
            focused
              ? {
                  borderColor: colours.themeBorderColorActive,
                  borderWidth: colours.themeBorderStrokeWeightActive,
                }
              : {
                  borderColor: colours.themeBorderColorInactive,
                  borderWidth: colours.themeBorderStrokeWeightInactive,
                },
            clearInput && roomForButton,
            style,
          ]}
        />
        {clearInput && focused ? <ClearButton onPress={clearInput} style={corner} /> : null}
        {children}
      </View>
      {standardPlaceholder ? null : (
        <FloatingLabel
          text={placeholder}
          isUp={focused || Boolean(value)}
          color={placeholderColour}
          lowTop={sizes.mt3 + layout.labelLow}
          highTop={sizes.mt3 + layout.labelHigh}
          inset={sizes.pl3}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
        />
      )}
    </View>
  );
};

const box = { borderRadius: BOX_RADIUS };
const corner = { position: 'absolute', right: 16, bottom: 16 } as const;
const roomForButton = { paddingRight: 48 };
