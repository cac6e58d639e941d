import isEqual from 'fast-deep-equal';
import { useState } from 'react';

import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { getErrorKey, getErrorMessage } from '#/features/account/consumer/selectors';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { AddressFormNew } from '../form/AddressFormNew';
import { isAddressComplete } from '../form/isAddressComplete';
import { mapToConsumerAddress } from '../mapAddress';
import { UpdateAddressButton } from './UpdateAddressButton';

interface Props {
  /** The one that was searched for last. */
  address?: ConsumerAddress;
  previousAddress: ConsumerAddress | null;
  isPosting: boolean;
  navigateToSearchEntry: () => void;
  onSubmitPressed: (address: ConsumerAddress) => void;
}

const SHOWN_AT_FIELDS = ['address_po_box_not_allowed', 'postcode_invalid'];

const getGeneralError = (state: RootState) =>
  SHOWN_AT_FIELDS.includes(getErrorKey(state) ?? '') ? null : getErrorMessage(state);

export const AddressFormV2 = ({
  address,
  previousAddress,
  isPosting,
  navigateToSearchEntry,
  onSubmitPressed,
}: Props) => {
  const [typed, setTyped] = useState<ConsumerAddress>(() =>
    address ? mapToConsumerAddress(address) : { ...mapToConsumerAddress(), ...previousAddress },
  );
  const isComplete = useAppSelector(state => isAddressComplete(state, typed));
  const error = useAppSelector(getGeneralError);
  return (
    <>
      <AddressFormNew
        address={typed}
        onAddressChange={setTyped}
        navigateToSearchEntry={navigateToSearchEntry}
      />
      {error ? <LMErrorText>{error}</LMErrorText> : null}
      <UpdateAddressButton
        isEnabled={isComplete && !isEqual(typed, previousAddress)}
        isPosting={isPosting}
        onPress={() => onSubmitPressed(typed)}
      />
    </>
  );
};
