import { useState } from 'react';
import { Keyboard } from 'react-native';

import { AddressForm } from '../../address/form/AddressForm';
import { mapToConsumerAddress } from '../../address/mapAddress';
import { createConsumerProfile } from '../../consumer/actions';
import { getCountryCode, getErrorMessage, getIsPosting } from '../../consumer/selectors';
import type { ConsumerAddress } from '../../consumer/types';
import { t } from '../../i18n/I18n';
import { LMOnboardingContainer } from '../../sharedComponents/containers/LMOnboardingContainer';
import { pageMargins } from '../../sharedComponents/containers/pageMargins';
import { LMErrorText } from '../../sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import type { RootState } from '../../state/types';
import { s } from '../../styles/tachyons';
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
