/*
 * Lets the consumer search for an address and creates their profile from the one picked. The
 * picked address is kept in local state: the search sets it through onSelectedAddress, and it then
 * brings up the footer, whose press dispatches createConsumerProfile with it. The way to manual
 * entry hands the same address along, which is undefined while nothing is picked.
 */
import { useState } from 'react';

import { AddressSearchContainer } from '../../address/search/AddressSearchContainer';
import { createConsumerProfile } from '../../consumer/actions';
import { getErrorMessage, getIsPosting } from '../../consumer/selectors';
import type { ConsumerAddress } from '../../consumer/types';
import { t } from '../../i18n/I18n';
import { NavigationService } from '../../navigation/NavigationService';
import { LMOnboardingContainer } from '../../sharedComponents/containers/LMOnboardingContainer';
import { LMErrorText } from '../../sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { RegisterFooter } from '../components/RegisterFooter';

/** The address step of the first generation. */
export const RegisterAddressSearchContainer = () => {
  const dispatch = useAppDispatch();
  const isPosting = useAppSelector(getIsPosting);
  // The address slice's own message wins; only null or undefined there falls through to the
  // consumer error.
  const error = useAppSelector(state => state.address.errorMessage ?? getErrorMessage(state));
  // Affects the footer alone, while isPosting puts the whole page into its loading state.
  const [isSearching, setIsSearching] = useState(false);
  const [address, setAddress] = useState<ConsumerAddress>();

  return (
    <LMOnboardingContainer header={t('register.address.header')} isLoading={isPosting}>
      <AddressSearchContainer
        placeholder={t('register.nameContainer.addressPlaceholder')}
        onSelectedAddress={setAddress}
        onAddressSearchIsFetching={setIsSearching}
        navigateToManualEntry={() =>
          NavigationService.navigate('registerAddressManual', { address })
        }
      />
      {address && error ? <LMErrorText style={s.mv2}>{error}</LMErrorText> : null}
      {address ? (
        <RegisterFooter
          step={4}
          isLoading={isSearching}
          onPress={() => dispatch(createConsumerProfile(address))}
          testID="confirmAddress"
        />
      ) : null}
    </LMOnboardingContainer>
  );
};
