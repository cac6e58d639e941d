import { useRef } from 'react';
import type { TextInput } from 'react-native';

import { t } from '#/core/i18n/I18n';
import type { PickerHandle } from '#/core/sharedComponents/pickers/types';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { addressClientSideValidation, resetAddressErrors } from '../actions';
import { getAddressConfig } from '../addressConfig';

type AddressField = 'line1' | 'line2' | 'suburb' | 'state' | 'postcode';

export interface AddressFormProps {
  address: ConsumerAddress;
  /** Given the whole new address. */
  onAddressChange: (address: ConsumerAddress) => void;
  /** The "go" key of the postcode. */
  onSubmit?: () => void;
  /** Parcels may go to a post-office box. */
  forShipping?: boolean;
}

const getStateLabel = (country?: string | null) => {
  if (country === 'GB') return t('cards.billingAddressForm.county');
  return t(country === 'NZ' ? 'cards.billingAddressForm.city' : 'cards.billingAddressForm.state');
};

/** What both designs of the address form share: the props of each field, and the order of the keyboard. */
export const useAddressFields = ({
  address,
  onAddressChange,
  onSubmit,
  forShipping = false,
}: AddressFormProps) => {
  const dispatch = useAppDispatch();
  const country = useAppSelector(state => state.consumer.countryCode);
  const config = getAddressConfig(country);
  const line2 = useRef<TextInput>(null);
  const suburb = useRef<TextInput>(null);
  const state = useRef<TextInput>(null);
  const statePicker = useRef<PickerHandle>(null);
  const postcode = useRef<TextInput>(null);

  const change = (field: AddressField, value: string) => {
    if (country === 'AU' && (field === 'line1' || field === 'line2')) {
      dispatch(resetAddressErrors());
    }
    onAddressChange({ ...address, [field]: value });
  };
  const validateAddressLine = () => {
    if (country === 'AU') dispatch(addressClientSideValidation({ ...address, forShipping }));
  };
  const propsOf = (field: AddressField, placeholder: string) => ({
    placeholder,
    value: address[field] ?? '',
    onChangeText: (value: string) => change(field, value),
    autoCorrect: false,
    testID: field,
  });
  const before = { returnKeyType: 'next', submitBehavior: 'submit' } as const;
  const line = { ...before, onBlur: validateAddressLine };

  const fields = {
    line1: {
      ...propsOf('line1', t('consumer.deliveryAddress.updateAddress.header')),
      ...line,
      onSubmitEditing: () => (line2.current ?? suburb.current)?.focus(),
    },
    line2: {
      ...propsOf('line2', t('cards.billingAddressForm.addressLine2')),
      ...line,
      ref: line2,
      onSubmitEditing: () => suburb.current?.focus(),
    },
    suburb: (isCity: boolean) => ({
      ...propsOf(
        'suburb',
        t(isCity ? 'cards.billingAddressForm.city' : 'cards.billingAddressForm.suburb'),
      ),
      ...before,
      ref: suburb,
      onSubmitEditing: () => (state.current ?? statePicker.current)?.focus(),
    }),
    state: {
      ...propsOf('state', getStateLabel(country)),
      ...before,
      ref: state,
      onSubmitEditing: () => postcode.current?.focus(),
    },
    statePicker: {
      ref: statePicker,
      countryCode: country,
      placeholder: t('cards.billingAddressForm.state'),
    },
    postcode: {
      ...propsOf(
        'postcode',
        t(
          country === 'US'
            ? 'cards.billingAddressForm.zipcode'
            : 'cards.billingAddressForm.postcode',
        ),
      ),
      ref: postcode,
      keyboardType: config.keyboardType,
      returnKeyType: 'go' as const,
      onSubmitEditing: () => onSubmit?.(),
    },
  };
  return { country, config, fields, change };
};
