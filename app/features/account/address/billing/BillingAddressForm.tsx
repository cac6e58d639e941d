import { useRef } from 'react';
import { type TextInput, View } from 'react-native';

import type { CountryCode } from '#/core/constants/regions';
import { useFocusWhenShown } from '#/core/helpers/useFocusWhenShown';
import { t } from '#/core/i18n/I18n';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { s } from '#/core/styles/tachyons';
import { StatePicker } from '../StatePicker';
import type { BillingAddress } from '../types';

interface Props {
  address?: BillingAddress | null;
  countryCode: CountryCode;
  onAddressChange: (address: BillingAddress) => void;
  onSubmit: () => void;
  showStatePicker: boolean;
}

export const BillingAddressForm = ({
  address,
  countryCode,
  onAddressChange,
  onSubmit,
  showStatePicker,
}: Props) => {
  const [street1, leaveFocus] = useFocusWhenShown();
  const street2 = useRef<TextInput>(null);
  const city = useRef<TextInput>(null);
  const state = useRef<TextInput>(null);
  const postcode = useRef<TextInput>(null);

  const change = (field: keyof BillingAddress, value: string) =>
    onAddressChange({ ...address, [field]: value });
  const propsOf = (field: keyof BillingAddress, label: string) => ({
    placeholder: label,
    value: address?.[field] ?? '',
    onChangeText: (value: string) => change(field, value),
    onFocus: leaveFocus,
    testID: field,
    wrapperStyle: s.mt2,
  });
  const before = { returnKeyType: 'next', submitBehavior: 'submit' } as const;

  return (
    <View>
      <LMValidatedInput
        {...propsOf('street1', t('cards.billingAddressForm.street'))}
        {...before}
        ref={street1}
        onSubmitEditing={() => street2.current?.focus()}
      />
      <LMValidatedInput
        {...propsOf('street2', t('cards.billingAddressForm.streetLine2'))}
        {...before}
        ref={street2}
        onSubmitEditing={() => city.current?.focus()}
      />
      <LMValidatedInput
        {...propsOf('city', t('cards.billingAddressForm.city'))}
        {...before}
        ref={city}
        onSubmitEditing={() => (state.current ?? postcode.current)?.focus()}
      />
      {showStatePicker ? (
        <StatePicker
          state={address?.state}
          countryCode={countryCode}
          placeholder={t('cards.billingAddressForm.state')}
          onStateSelected={change}
          style={s.mt2}
        />
      ) : (
        <LMValidatedInput
          {...propsOf(
            'state',
            t(
              countryCode === 'GB'
                ? 'cards.billingAddressForm.county'
                : 'cards.billingAddressForm.state',
            ),
          )}
          {...before}
          ref={state}
          onSubmitEditing={() => postcode.current?.focus()}
        />
      )}
      <LMValidatedInput
        {...propsOf('postcode', t('cards.billingAddressForm.postcode'))}
        ref={postcode}
        returnKeyType="go"
        onSubmitEditing={onSubmit}
      />
    </View>
  );
};
