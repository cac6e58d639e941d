import { useState } from 'react';

import { createNewConsumerDeliveryAddress } from '../../consumer/actions';
import type { ConsumerAddress } from '../../consumer/types';
import type { ScreenProps } from '../../navigation/lazyScreen';
import { NavigationService } from '../../navigation/NavigationService';
import { useAppDispatch } from '../../state/hooks';

/** The params carry what was typed from one screen to the other. */
export interface DeliveryScreenProps {
  deliveryName?: string;
  phoneNumber?: string;
  navigation: Pick<ScreenProps['navigation'], 'setParams'>;
}

const startDraft = (name = '', phoneNumber = '') => ({ name, phoneNumber, preferred: false });

/** All of a new delivery address but the address. */
export const useDeliveryDraft = ({
  deliveryName,
  phoneNumber,
  navigation,
}: DeliveryScreenProps) => {
  const dispatch = useAppDispatch();
  const [draft, setDraft] = useState(startDraft(deliveryName, phoneNumber));
  const [given, setGiven] = useState({ deliveryName, phoneNumber });
  if (given.deliveryName !== deliveryName || given.phoneNumber !== phoneNumber) {
    setGiven({ deliveryName, phoneNumber });
    setDraft(startDraft(deliveryName, phoneNumber));
  }

  return {
    draft,
    change: (changes: Partial<typeof draft>) => setDraft(held => ({ ...held, ...changes })),
    save: (address: ConsumerAddress) =>
      dispatch(createNewConsumerDeliveryAddress({ ...draft, address })),
    switchTo: (route: 'addDeliveryAddress' | 'addDeliveryAddressForm') => {
      // Else the same texts would be no change when they come back.
      navigation.setParams({ deliveryName: undefined, phoneNumber: undefined });
      NavigationService.navigate(route, {
        deliveryName: draft.name,
        phoneNumber: draft.phoneNumber,
      });
      setDraft(startDraft());
    },
  };
};
