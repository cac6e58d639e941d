import { type Ref, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type TextInput,
  type TextInputProps,
  View,
} from 'react-native';

import { DIALLING_CODES } from '#/core/constants/diallingCodes';
import type { CountryCode } from '#/core/constants/regions';
import { t } from '#/core/i18n/I18n';
import { ChevronIconThinDown } from '#/core/icons/ChevronIconThinDown';
import flagIconAu from '#/core/images/flags/au.png';
import flagIconCa from '#/core/images/flags/ca.png';
import flagIconEs from '#/core/images/flags/es.png';
import flagIconFr from '#/core/images/flags/fr.png';
import flagIconUk from '#/core/images/flags/gb.png';
import flagIconIt from '#/core/images/flags/it.png';
import flagIconNz from '#/core/images/flags/nz.png';
import flagIconUs from '#/core/images/flags/us.png';
import { useFontScale } from '#/core/styles/fontScale';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { LMPicker } from '../pickers/LMPicker';
import { LMText } from '../text/LMText';
import { findCountry, getCountryItems } from './countryItems';
import { FloatingLabel } from './FloatingLabel';
import { THEMES } from './LMInput';
import { LMSmallHintText } from './LMSmallHintText';
import { LMValidatedInput } from './LMValidatedInput';

const FLAGS: Record<CountryCode, ImageSourcePropType> = {
  AU: flagIconAu,
  CA: flagIconCa,
  NZ: flagIconNz,
  US: flagIconUs,
  GB: flagIconUk,
  FR: flagIconFr,
  IT: flagIconIt,
  ES: flagIconEs,
};

interface Props extends Pick<
  TextInputProps,
  'value' | 'onChange' | 'onChangeText' | 'onSubmitEditing' | 'testID'
> {
  countryCode?: CountryCode;
  enabledCountryCodes: readonly CountryCode[];
  /** Called once the list of countries has closed. */
  onCountryCodeChange: (code: CountryCode) => void;
  error?: unknown;
  componentRef?: Ref<TextInput>;
}

/** The field for a mobile number on a line. */
export const LMMobileInput = ({
  countryCode,
  enabledCountryCodes,
  onCountryCodeChange,
  componentRef,
  value,
  ...rest
}: Props) => {
  const [focused, setFocused] = useState(false);
  const fontScale = useFontScale();
  const besideField = {
    width: 90,
    marginTop: sizes.mt4 + 0.8 * sizes.h2 * fontScale,
    height: 1.4 * sizes.h2 * fontScale,
  };
  const isLabelUp = focused || Boolean(value);

  const items = getCountryItems(enabledCountryCodes, code => FLAGS[code]);
  const selected = findCountry(items, countryCode);
  const shownCode = countryCode || items[0]?.value;
  const placeholder = t('sharedComponents.mobileInput.placeholder');
  const { themePlaceholderColorActive, themePlaceholderColorInactive } = THEMES.default;
  return (
    <View>
      <View style={[s.flx_row, s.aifs, s.bb, focused ? s.b__offBlack : s.b__darkGray]}>
        <LMPicker
          items={items}
          selectedItem={{ key: countryCode }}
          name={selected?.label}
          onItemSelected={({ value: code }) => onCountryCodeChange(code)}
          renderInput={() => (
            <View
              accessible
              accessibilityLabel={selected?.label}
              style={[s.flx_row, s.aic, besideField]}
            >
              <Image source={FLAGS[shownCode]} style={flag} />
              <LMText maxFontSizeMultiplier={1.25} style={[s.f6, s.offBlack, s.ml1, s.mr1]}>
                {DIALLING_CODES[shownCode]}
              </LMText>
              {items.length > 1 ? <ChevronIconThinDown color={palette.darkGray} size={10} /> : null}
            </View>
          )}
        />
        <LMValidatedInput
          {...rest}
          ref={componentRef}
          value={value}
          placeholder={isLabelUp ? '' : placeholder}
          accessibilityLabel={placeholder}
          borderless
          keyboardAppearance="dark"
          keyboardType="numeric"
          returnKeyType="go"
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          containerStyle={s.flx_i}
        />
      </View>
      <FloatingLabel
        text={isLabelUp ? placeholder : ''}
        isUp={isLabelUp}
        color={focused ? themePlaceholderColorActive : themePlaceholderColorInactive}
        lowSize={sizes.f3}
        lowTop={40 + 1.6 * sizes.h1 * fontScale}
        highTop={40}
      />
      <LMSmallHintText I18nId="sharedComponents.mobileInput.hint" />
    </View>
  );
};

const flag = { width: 28, height: 26 };
