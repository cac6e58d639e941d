import { useState } from 'react';

import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch } from '#/core/state/hooks';
import { createNewConsumerDeliveryAddress } from '#/features/account/consumer/actions';
import type { ConsumerAddress } from '#/features/account/consumer/types';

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
