import { Keyboard, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { FieldError } from '#/core/sharedComponents/inputs/FieldError';
import { LMTextInput } from '#/core/sharedComponents/inputs/LMTextInput';
import { PickerField } from '#/core/sharedComponents/pickers/PickerField';
import { DISPLAY_ONLY } from '#/features/account/address/form/displayOnly';

interface Props {
  text: string;
  error?: string | null;
  placeholder?: string;
  onPress: () => void;
}

/** A button in the looks of a field: a field that opened the sheet on focus would do so again when the focus returns. */
export const AddressRow = ({
  text,
  error,
  placeholder = t('register.nameContainer.addressPlaceholder'),
  onPress,
}: Props) => (
  <View>
    <PickerField
      choice={text}
      onPress={() => {
        Keyboard.dismiss();
        onPress();
      }}
      testID="addressRow"
    >
      <LMTextInput
        {...DISPLAY_ONLY}
        placeholder={placeholder}
        value={text}
        theme={error ? 'error' : 'default'}
      />
    </PickerField>
    {error ? <FieldError error={error} /> : null}
  </View>
);
