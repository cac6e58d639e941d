import { Keyboard, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { BOX_RADIUS } from '#/core/sharedComponents/inputs/boxLayout';
import { FieldError } from '#/core/sharedComponents/inputs/FieldError';
import { LMTextInput } from '#/core/sharedComponents/inputs/LMTextInput';
import { PickerField } from '#/core/sharedComponents/pickers/PickerField';
import { LMProfileRow } from '#/core/sharedComponents/rows/LMProfileRow';
import { s } from '#/core/styles/tachyons';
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
      // Never without one: Android would go on saying a name that is taken away.
      name={text ? `${placeholder}, ${text}` : placeholder}
      onPress={() => {
        Keyboard.dismiss();
        onPress();
      }}
      testID="addressRow"
    >
      {text ? (
        // A text field would cut the end off.
        <LMProfileRow
          disabled
          title={placeholder}
          titleStyle={error ? s.accessory5 : null}
          subtitle={text}
          subtitleLines={3}
          style={[s.mt3, s.pv2, box, error ? s.b__accessory5 : null]}
        />
      ) : (
        <LMTextInput
          {...DISPLAY_ONLY}
          placeholder={placeholder}
          theme={error ? 'error' : 'default'}
        />
      )}
    </PickerField>
    {error ? <FieldError error={error} /> : null}
  </View>
);

const box = { borderRadius: BOX_RADIUS };
