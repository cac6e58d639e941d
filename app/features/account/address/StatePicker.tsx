import { type Ref, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { CountryCode } from '#/core/constants/regions';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { FloatingLabel } from '#/core/sharedComponents/inputs/FloatingLabel';
import { THEMES } from '#/core/sharedComponents/inputs/LMInput';
import { LMSmallHintText } from '#/core/sharedComponents/inputs/LMSmallHintText';
import { LMPicker } from '#/core/sharedComponents/pickers/LMPicker';
import type { PickerHandle } from '#/core/sharedComponents/pickers/types';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import { statesByCountry } from './statesByCountry';

interface Props {
  /** The chosen code. */
  state?: string | null;
  countryCode?: CountryCode | null;
  placeholder: string;
  onStateSelected: (fieldName: 'state', value: string) => void;
  error?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PickerHandle>;
}

const colours = THEMES.default;
const line = {
  marginTop: 0.8 * sizes.h2,
  minHeight: 1.4 * sizes.h2,
  borderColor: colours.themeBorderColorInactive,
};

/** Looks like the kit's field on a line, and opens the list of a country's states. */
export const StatePicker = ({
  state,
  countryCode,
  placeholder,
  onStateSelected,
  error = '',
  style = s.mt4,
  ref,
}: Props) => {
  const [isFocused, setIsFocused] = useState(false);
  const entries = (countryCode && statesByCountry[countryCode]) ?? [];
  const chosen = entries.find(({ value }) => value === state);

  const renderInput = () => (
    <View accessibilityLabel={placeholder}>
      <View style={[s.flx_row, s.aic, s.bb, line]}>
        <LMText numberOfLines={1} style={[s.flx_i, s.f4, s.offBlack]}>
          {chosen?.label}
        </LMText>
        <ChevronIconThin
          direction="down"
          color={colours.themeBorderColorInactive}
          size={sizes.h1}
        />
      </View>
      <FloatingLabel
        text={placeholder}
        isUp={isFocused || Boolean(state)}
        color={
          isFocused ? colours.themePlaceholderColorActive : colours.themePlaceholderColorInactive
        }
        lowTop={sizes.mt2 + 1.6 * sizes.h1}
        highTop={sizes.mt2}
      />
    </View>
  );
  return (
    <View style={style}>
      <LMPicker
        ref={ref}
        title={placeholder}
        name={placeholder}
        items={entries}
        selectedItem={chosen}
        onItemSelected={({ value }) => onStateSelected('state', value)}
        renderInput={renderInput}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        testID="statePicker"
      />
      {error ? <LMSmallHintText>{error}</LMSmallHintText> : null}
    </View>
  );
};
