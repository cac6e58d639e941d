import { useState } from 'react';

import { getAddressShortDescription } from '../../address/addressText';
import { AddressFormNew } from '../../address/form/AddressFormNew';
import { isAddressComplete } from '../../address/form/isAddressComplete';
import { amplitudeClient } from '../../analytics/facade';
import { useViewEvent } from '../../analytics/useViewEvent';
import type { ConsumerAddress } from '../../consumer/types';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';

interface Props {
  /** What the form starts with. */
  address: ConsumerAddress;
  onSelectedAddress: (address: ConsumerAddress) => void;
  /** Told before the address. */
  getAddressDescription: (text: string) => void;
  navigateToSearchEntry: () => void;
}

export const AddressFormContainer = ({
  address: initial,
  onSelectedAddress,
  getAddressDescription,
  navigateToSearchEntry,
}: Props) => {
  const [address, setAddress] = useState(initial);
  const isComplete = useAppSelector(state => isAddressComplete(state, address));
  useViewEvent('Onboarding - ManualAddressSearch - Viewed');

  const confirm = () => {
    amplitudeClient.logEvent('Onboarding - ConsumerProfile confirm address - Clicked');
    getAddressDescription(getAddressShortDescription(address));
    onSelectedAddress(address);
  };
  return (
    <>
      <AddressFormNew
        address={address}
        onAddressChange={setAddress}
        navigateToSearchEntry={navigateToSearchEntry}
      />
      <LMButton
        type="primary-dark"
        semiRounded
        I18nId="register.registerAddressBottomSheet.confirmAddress"
        disabled={!isComplete}
        onPress={confirm}
        style={s.mv3}
        testID="confirmAddress"
      />
    </>
  );
};
