import { Keyboard, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { isStatePickerSupported } from '#/features/account/consumer/selectors';
import { AddressStatePicker } from './AddressStatePicker';
import { type AddressFormProps, useAddressFields } from './useAddressFields';
import { useAddressFormErrors } from './useAddressFormErrors';

interface Props extends AddressFormProps {
  navigateToSearchEntry?: () => void;
}

const COUNTRIES_WITH_CITY = ['CA', 'US', 'GB'];

/** The fields of an address in boxes. */
export const AddressFormNew = ({ navigateToSearchEntry, ...props }: Props) => {
  const showStatePicker = useAppSelector(isStatePickerSupported);
  const { country, config, fields, change: fieldDidChange } = useAddressFields(props);
  const { errors, validateZipcode } = useAddressFormErrors(props.address, country);

  const changePostcode = (postcode: string) => {
    // Not at once: browsers would leave the field, and check it, before its last digit is in the address.
    if (postcode.length === config.maxPostCodeLength) setTimeout(Keyboard.dismiss);
    fieldDidChange('postcode', postcode);
  };
  const search = () => {
    navigateToSearchEntry?.();
    amplitudeClient.logEvent('Onboarding - AddressSearchEntry - Clicked');
  };
  return (
    <View>
      <LMValidatedTextInput {...fields.line1} autoFocus error={errors.line1} />
      {config.showAddressLine2 ? (
        <LMValidatedTextInput {...fields.line2} error={errors.line2} />
      ) : null}
      <LMValidatedTextInput {...fields.suburb(COUNTRIES_WITH_CITY.includes(country ?? ''))} />
      <View style={s.flx_row}>
        <View style={[s.flx_i, s.mr3]}>
          {showStatePicker ? (
            <AddressStatePicker
              {...fields.statePicker}
              value={props.address.state}
              onChange={({ value }) => fieldDidChange('state', value)}
            />
          ) : (
            <LMValidatedTextInput {...fields.state} />
          )}
        </View>
        <LMValidatedTextInput
          {...fields.postcode}
          maxLength={config.maxPostCodeLength}
          onChangeText={changePostcode}
          frontendValidation={validateZipcode}
          error={errors.postcode}
          wrapperStyle={s.flx_i}
        />
      </View>
      <View style={[s.aifs, s.mv3]}>
        <LMBlueLink I18nId="address.blueLink.search" onPress={search} />
      </View>
    </View>
  );
};
