import { View } from 'react-native';

import { useFocusWhenShown } from '#/core/helpers/useFocusWhenShown';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { isStatePickerSupported } from '#/features/account/consumer/selectors';
import { StatePicker } from '../StatePicker';
import { type AddressFormProps, useAddressFields } from './useAddressFields';

interface Props extends AddressFormProps {
  /** Whether the first line takes the focus. */
  isScreenFocused?: () => boolean;
}

const COUNTRIES_WITH_CITY = ['CA', 'US', 'GB', 'FR', 'ES', 'IT'];
const COUNTRIES_WITH_POSTCODE_LIMIT = ['AU', 'NZ', 'CA', 'US', 'GB'];

/** The fields of an address on lines. */
export const AddressForm = ({ isScreenFocused, onAddressChange, ...props }: Props) => {
  const { errorKey, errorMessage } = useAppSelector(state => state.address);
  const countryCode = useAppSelector(state => state.consumer.countryCode);
  const showStatePicker = useAppSelector(isStatePickerSupported);
  const [line1, leaveFocus] = useFocusWhenShown(isScreenFocused?.());
  const { config, fields, change } = useAddressFields({
    ...props,
    onAddressChange: changed =>
      onAddressChange({ ...(countryCode && { countryCode }), ...changed }),
  });
  const isIn = (countries: string[]) => countries.includes(countryCode ?? '');

  return (
    <View onFocus={leaveFocus}>
      <LMValidatedInput
        {...fields.line1}
        wrapperStyle={s.mt2}
        ref={line1}
        error={errorKey === 'line1' && errorMessage}
      />
      {config.showAddressLine2 ? (
        <LMValidatedInput
          {...fields.line2}
          wrapperStyle={s.mt2}
          error={errorKey === 'line2' && errorMessage}
        />
      ) : null}
      <LMValidatedInput {...fields.suburb(isIn(COUNTRIES_WITH_CITY))} wrapperStyle={s.mt2} />
      {showStatePicker ? (
        <StatePicker
          {...fields.statePicker}
          state={props.address.state}
          onStateSelected={change}
          style={s.mt2}
        />
      ) : (
        <LMValidatedInput {...fields.state} wrapperStyle={s.mt2} />
      )}
      <LMValidatedInput
        {...fields.postcode}
        maxLength={isIn(COUNTRIES_WITH_POSTCODE_LIMIT) ? config.maxPostCodeLength : undefined}
        wrapperStyle={s.mt2}
      />
    </View>
  );
};
