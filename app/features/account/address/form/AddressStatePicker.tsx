import { type Ref, useState } from 'react';
import { Dimensions, type StyleProp, type TextStyle, View } from 'react-native';

import type { CountryCode } from '#/core/constants/regions';
import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import { LMPickerNew } from '#/core/sharedComponents/pickers/LMPickerNew';
import type { PickerHandle } from '#/core/sharedComponents/pickers/types';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { type StateEntry, statesByCountry } from '../statesByCountry';
import { DISPLAY_ONLY } from './displayOnly';

interface Props {
  /** The chosen code. */
  value?: string | null;
  countryCode?: CountryCode | null;
  placeholder?: string;
  error?: string;
  inputStyle?: StyleProp<TextStyle>;
  onChange?: (entry: StateEntry) => void;
  ref?: Ref<PickerHandle>;
}

const LONGEST_WHOLE_LABEL = 15;

const chevron = { right: sizes.pr3, top: sizes.mt3, bottom: 0 };
const roomForChevron = { paddingRight: 36 };

/** Looks like the kit's field in a box, and opens the list of a country's states. */
export const AddressStatePicker = ({
  value,
  countryCode,
  inputStyle,
  onChange,
  ref,
  ...input
}: Props) => {
  const [isNarrow, setIsNarrow] = useState(true);
  const entries = (countryCode && statesByCountry[countryCode]) ?? [];
  const chosen = entries.find(entry => entry.value === value);
  const label = chosen?.label ?? '';
  // Android would show the end of a text that doesn't fit.
  const isCut = isAndroid && isNarrow && label.length > LONGEST_WHOLE_LABEL;

  const renderInput = () => (
    <View
      onLayout={({ nativeEvent }) =>
        setIsNarrow(nativeEvent.layout.width < Dimensions.get('window').width / 2)
      }
      testID="statePicker"
    >
      <LMValidatedTextInput
        {...input}
        {...DISPLAY_ONLY}
        value={isCut ? `${label.slice(0, LONGEST_WHOLE_LABEL + 1)}...` : label}
        style={[roomForChevron, inputStyle]}
      >
        <View style={[s.absolute, s.jcc, chevron]}>
          <ChevronIconThin direction="down" color={palette.gray50} size={15} />
        </View>
      </LMValidatedTextInput>
    </View>
  );
  return (
    <LMPickerNew
      ref={ref}
      containerTitle={t('register.registerAddressBottomSheet.selectState')}
      name={input.placeholder}
      items={entries}
      selectedItem={chosen}
      onItemSelected={entry => onChange?.(entry)}
      renderInput={renderInput}
    />
  );
};
