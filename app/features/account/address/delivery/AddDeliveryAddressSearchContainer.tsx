import { useState } from 'react';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { AddressSearchContainer } from '../search/AddressSearchContainer';
import { NewAddressFrame } from './NewAddressFrame';
import { type DeliveryScreenProps, useDeliveryDraft } from './useDeliveryDraft';

export const AddDeliveryAddressSearchContainer = (props: DeliveryScreenProps) => {
  const { save, switchTo, ...page } = useDeliveryDraft(props);
  const [address, setAddress] = useState<ConsumerAddress>();
  return (
    <NewAddressFrame {...page} onSave={address && (() => save(address))}>
      <View style={s.mt3}>
        <AddressSearchContainer
          isScreenFocused={() => false}
          onSelectedAddress={setAddress}
          onAddressCleared={() => setAddress(undefined)}
          navigateToManualEntry={() => switchTo('addDeliveryAddressForm')}
        />
      </View>
    </NewAddressFrame>
  );
};
