import { useState } from 'react';
import { Keyboard } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMOnboardingContainer } from '#/core/sharedComponents/containers/LMOnboardingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import { AddressForm } from '#/features/account/address/form/AddressForm';
import { mapToConsumerAddress } from '#/features/account/address/mapAddress';
import { createConsumerProfile } from '#/features/account/consumer/actions';
import {
  getCountryCode,
  getErrorMessage,
  getIsPosting,
} from '#/features/account/consumer/selectors';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { RegisterFooter } from '../components/RegisterFooter';

/** The form shows what is wrong with its lines, and nothing else. */
const getError = (state: RootState) =>
  state.address.errorKey === 'postcode' ? state.address.errorMessage : getErrorMessage(state);

/** The first generation's form for an address that the search doesn't find, or that was refused. */
export const RegisterAddressManualContainer = ({
  address: found,
}: {
  address?: ConsumerAddress;
}) => {
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(getCountryCode);
  const isPosting = useAppSelector(getIsPosting);
  const error = useAppSelector(getError);
  const [address, setAddress] = useState<ConsumerAddress>(() => {
    const blanks = { id: '', description: '', line2: '' };
    return { ...blanks, ...mapToConsumerAddress(found), countryCode };
  });

  const register = () => {
    Keyboard.dismiss();
    dispatch(createConsumerProfile(address));
  };
  return (
    <LMOnboardingContainer
      header={t('register.address.header')}
      isLoading={isPosting}
      style={pageMargins}
    >
      <AddressForm address={address} onAddressChange={setAddress} onSubmit={register} />
      <LMErrorText style={s.mt3}>{error}</LMErrorText>
      <RegisterFooter step={4} isLoading={isPosting} onPress={register} testID="confirmAddress" />
    </LMOnboardingContainer>
  );
};
