import { useState } from 'react';

import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMOnboardingContainer } from '#/core/sharedComponents/containers/LMOnboardingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { AddressSearchContainer } from '#/features/account/address/search/AddressSearchContainer';
import { useWithoutOldErrors } from '#/features/account/address/useWithoutOldErrors';
import { createConsumerProfile } from '#/features/account/consumer/actions';
import { getErrorMessage, getIsPosting } from '#/features/account/consumer/selectors';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { RegisterFooter } from '../components/RegisterFooter';

/** The address step of the first generation. */
export const RegisterAddressSearchContainer = () => {
  const dispatch = useAppDispatch();
  const isPosting = useAppSelector(getIsPosting);
  const error = useAppSelector(state => state.address.errorMessage ?? getErrorMessage(state));
  const [isSearching, setIsSearching] = useState(false);
  const [address, setAddress] = useState<ConsumerAddress>();
  const forgetErrors = useWithoutOldErrors();
  // The search comes back empty from under the loader, and nothing unseen may be sent.
  if (isPosting && address) setAddress(undefined);

  const select = (found: ConsumerAddress) => {
    forgetErrors();
    setAddress(found);
  };
  return (
    <LMOnboardingContainer
      header={t('register.address.header')}
      isLoading={isPosting}
      style={pageMargins}
    >
      <AddressSearchContainer
        placeholder={t('register.nameContainer.addressPlaceholder')}
        onSelectedAddress={select}
        onAddressCleared={() => setAddress(undefined)}
        onAddressSearchIsFetching={setIsSearching}
        navigateToManualEntry={() =>
          NavigationService.navigate('registerAddressManual', { address })
        }
      />
      {error ? <LMErrorText style={s.mv2}>{error}</LMErrorText> : null}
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
