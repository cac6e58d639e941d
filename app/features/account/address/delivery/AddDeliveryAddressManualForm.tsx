import { useState } from 'react';
import { View } from 'react-native';

import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { s } from '#/core/styles/tachyons';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { AddressForm } from '../form/AddressForm';
import { mapToConsumerAddress } from '../mapAddress';
import { NewAddressFrame } from './NewAddressFrame';
import { type DeliveryScreenProps, useDeliveryDraft } from './useDeliveryDraft';

export const AddDeliveryAddressManualForm = (props: DeliveryScreenProps) => {
  const { save, switchTo, ...page } = useDeliveryDraft(props);
  const [address, setAddress] = useState<ConsumerAddress>({ ...mapToConsumerAddress(), line2: '' });

  const saveTyped = () => save({ ...address, postcode: address.postcode?.toUpperCase() });
  const link = (
    <View style={[s.aifs, s.mv3]}>
      <LMBlueLink
        I18nId="consumer.deliveryAddress.addDeliveryAddress.navigateToSearch"
        onPress={() => switchTo('addDeliveryAddress')}
      />
    </View>
  );
  return (
    <NewAddressFrame {...page} link={link} onSave={saveTyped}>
      <AddressForm
        forShipping
        address={address}
        isScreenFocused={() => false}
        onAddressChange={setAddress}
        onSubmit={saveTyped}
      />
    </NewAddressFrame>
  );
};
