import { useState } from 'react';
import { Keyboard } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { updateConsumerAddress } from '#/features/account/consumer/actions';
import { getAddress, getIsFetching, getIsPosting } from '#/features/account/consumer/selectors';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { useWithoutOldErrors } from '../useWithoutOldErrors';
import { AddressFormV2 } from './AddressFormV2';
import { AddressSearchContainerBase } from './AddressSearchContainerBase';

/** A link can set the param too, and must not reach closed routes by it. */
const RETURN_ROUTE = 'idvConfirmInfo';

interface Props {
  /** Where to go after the update, in place of one screen back. */
  navigationScreen?: typeof RETURN_ROUTE;
}

/** Changes the home address, by search or by hand. */
export const UpdateAddressContainer = ({ navigationScreen }: Props) => {
  const dispatch = useAppDispatch();
  const previousAddress = useAppSelector(getAddress);
  const isPosting = useAppSelector(getIsPosting);
  const isFetching = useAppSelector(getIsFetching);
  const [address, setAddress] = useState<ConsumerAddress>();
  const [isSearchEntry, setIsSearchEntry] = useState(true);
  useWithoutOldErrors();

  const update = (changed: ConsumerAddress) => {
    Keyboard.dismiss();
    const next = navigationScreen === RETURN_ROUTE ? navigationScreen : undefined;
    dispatch(updateConsumerAddress(changed, next));
  };
  const forBoth = { address, previousAddress, isPosting };
  return (
    <LMLoadingContainer
      scroll
      keyboardShouldPersistTaps="handled"
      header={t('consumer.deliveryAddress.updateAddress.headerV2')}
      // A later fetch would take away what is being typed.
      isLoading={isFetching && !previousAddress}
      style={pageMargins}
    >
      {isSearchEntry ? (
        <AddressSearchContainerBase
          {...forBoth}
          navigateToManualEntry={() => setIsSearchEntry(false)}
          onSelectedAddress={setAddress}
          onSubmitPressed={() => address && update(address)}
        />
      ) : (
        <AddressFormV2
          {...forBoth}
          navigateToSearchEntry={() => setIsSearchEntry(true)}
          onSubmitPressed={update}
        />
      )}
    </LMLoadingContainer>
  );
};
