import { useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { useViewEvent } from '#/core/analytics/useViewEvent';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getAddressShortDescription } from '#/features/account/address/addressText';
import { AddressFormNew } from '#/features/account/address/form/AddressFormNew';
import { isAddressComplete } from '#/features/account/address/form/isAddressComplete';
import type { ConsumerAddress } from '#/features/account/consumer/types';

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
