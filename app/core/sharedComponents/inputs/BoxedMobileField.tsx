import { type ReactNode, type Ref, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';

import type { CountryCode } from '#/core/constants/regions';
import { t } from '#/core/i18n/I18n';
import { ChevronIconThinDown } from '#/core/icons/ChevronIconThinDown';
import { MAX_FONT_SCALE, useFontScale } from '#/core/styles/fontScale';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMPicker } from '../pickers/LMPicker';
import { LMText } from '../text/LMText';
import { bareField } from './bareField';
import { BOX_RADIUS, getBoxLayout } from './boxLayout';
import { ClearButton } from './ClearButton';
import { countryCodeMap } from './countryCodeMap';
import { findCountry, getCountryItems } from './countryItems';
import { FieldError } from './FieldError';
import { LMSmallHintText } from './LMSmallHintText';
import { type TextInputTheme, THEMES } from './LMTextInput';
import { useKeyboardDidHide } from './useKeyboardDidHide';
import { withLatinDigits } from './withLatinDigits';

/** A placeholder is one line, and longer than any number. */
const MAX_PLACEHOLDER_SCALE = 1.4;

/** The field tells of its focus through `frontendValidation` alone. */
export interface MobileFieldProps extends Omit<TextInputProps, 'onFocus' | 'onBlur'> {
  countryCode: CountryCode;
  enabledCountryCodes: readonly CountryCode[];
  /** Called once the list of countries has closed. */
  onCountryCodeChange: (code: CountryCode) => void;
  /** Anything that can be shown as text. It takes the place of the hint. */
  error?: unknown;
  showHint?: boolean;
  /** By default it follows the error. */
  theme?: TextInputTheme;
  /** Runs whenever the field loses the focus or Android closes the keyboard. */
  frontendValidation?: () => void;
  /** Empties the caller's value. Its button shows while the field has the focus. */
  clearInput?: () => void;
  wrapperStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** After the text field. */
  children?: ReactNode;
  ref?: Ref<TextInput>;
}

interface Props extends MobileFieldProps {
  showsCountry?: boolean;
  countryWidth: number;
  /** By default the label of the country. */
  pickerTestID?: string;
  boxStyle?: StyleProp<ViewStyle>;
}

/** What the boxed fields for a mobile number have in common. */
export const BoxedMobileField = ({
  countryCode,
  enabledCountryCodes,
  onCountryCodeChange,
  showsCountry = true,
  countryWidth,
  pickerTestID,
  error,
  showHint = false,
  theme = error ? 'error' : 'default',
  frontendValidation,
  clearInput,
  editable = true,
  placeholder = t('sharedComponents.mobileInput.placeholderV2'),
  accessibilityLabel = placeholder,
  wrapperStyle,
  containerStyle,
  boxStyle,
  style,
  children,
  ref,
  ...rest
}: Props) => {
  const [focused, setFocused] = useState(false);
  const lose = () => {
    setFocused(false);
    frontendValidation?.();
  };
  useKeyboardDidHide(lose);

  const fontScale = useFontScale();
  const { height } = getBoxLayout(fontScale);
  const colours = THEMES[theme];
  const borderColor = focused ? colours.themeBorderColorActive : colours.themeBorderColorInactive;
  const borderWidth = focused
    ? colours.themeBorderStrokeWeightActive
    : colours.themeBorderStrokeWeightInactive;

  const items = getCountryItems(enabledCountryCodes, code => countryCodeMap[code].icon);
  const selected = findCountry(items, countryCode);
  const country = countryCodeMap[countryCode];
  return (
    <View style={[wrapperStyle, containerStyle]}>
      <View
        style={[
          s.flx_row,
          s.aic,
          { height, borderRadius: BOX_RADIUS, borderColor, borderWidth },
          boxStyle,
        ]}
      >
        {showsCountry ? (
          <LMPicker
            items={items}
            selectedItem={{ key: countryCode }}
            name={selected?.label}
            onItemSelected={({ value }) => onCountryCodeChange(value)}
            testID={pickerTestID ?? selected?.label}
            renderInput={() => (
              <View
                accessible
                accessibilityLabel={selected?.label}
                style={[
                  s.flx_row,
                  s.aic,
                  s.jcc,
                  { width: countryWidth, height, borderColor, borderRightWidth: borderWidth },
                ]}
              >
                <LMText maxFontSizeMultiplier={1.25} style={s.f4}>
                  {country?.icon}
                </LMText>
                {items.length > 1 ? (
                  <ChevronIconThinDown color={palette.black} size={12} style={s.ml1} />
                ) : null}
              </View>
            )}
          />
        ) : null}
        {showsCountry ? (
          <LMText maxFontSizeMultiplier={MAX_FONT_SCALE} style={[s.f5, s.gray40, s.pl2]}>
            {country?.short}
          </LMText>
        ) : null}
        <TextInput
          {...rest}
          onChangeText={withLatinDigits(rest)}
          ref={ref}
          editable={editable}
          placeholder={placeholder}
          accessibilityLabel={accessibilityLabel}
          placeholderTextColor={
            editable ? colours.themePlaceholderColorActive : colours.themePlaceholderColorInactive
          }
          underlineColorAndroid="transparent"
          maxFontSizeMultiplier={rest.value ? MAX_FONT_SCALE : MAX_PLACEHOLDER_SCALE}
          onFocus={() => setFocused(true)}
          onBlur={lose}
          style={[
            s.flx_i,
            s.pa0,
            showsCountry && s.ph2,
            s.ff_regular,
            s.f5,
            s.black,
            bareField,
            { height },
            style,
          ]}
        />
        {clearInput && focused ? <ClearButton onPress={clearInput} style={s.ph2} /> : null}
        {children}
      </View>
      {error ? <FieldError error={error} /> : null}
      {showHint && !error ? <LMSmallHintText I18nId="sharedComponents.mobileInput.hint" /> : null}
    </View>
  );
};
