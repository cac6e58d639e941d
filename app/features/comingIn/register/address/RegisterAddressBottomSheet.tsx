import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { leaveRoute } from '#/core/navigation/leaveRoute';
import { LMKeyboardAwareScrollView } from '#/core/sharedComponents/containers/LMKeyboardAwareScrollView';
import {
  LMBottomSheet,
  type LMBottomSheetHandle,
} from '#/core/sharedComponents/sheets/LMBottomSheet';
import { useAppSelector } from '#/core/state/hooks';
import { getAddressShortDescription } from '#/features/account/address/addressText';
import { AddressSearchContainer } from '#/features/account/address/search/AddressSearchContainer';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { AddressFormContainer } from './AddressFormContainer';
import type { AddressChoice } from './types';

interface Props extends Pick<ScreenProps, 'navigation'> {
  onSelect: (choice: AddressChoice) => void;
  /** Opens on the search, else on the form. */
  searchEntryFocused: boolean;
  /** What the form starts with. */
  address: ConsumerAddress;
}

export const RegisterAddressBottomSheet = ({
  navigation,
  onSelect,
  searchEntryFocused,
  address,
}: Props) => {
  const isRedesigned = useAppSelector(getRegistrationRedesignV1Enabled);
  const [isSearchEntry, setIsSearchEntry] = useState(searchEntryFocused);
  const sheet = useRef<LMBottomSheetHandle>(null);
  const lastDescription = useRef('');

  const describe = (text: string) => {
    lastDescription.current = text;
  };
  const choose = (selectedAddress: ConsumerAddress) => {
    // The first design of the search tells no description.
    const description = lastDescription.current || getAddressShortDescription(selectedAddress);
    sheet.current?.closeBottomSheetAndDo(() => {
      leaveRoute(navigation);
      onSelect({ selectedAddress, description, isSearchEntry });
    }, false);
  };
  return (
    <LMBottomSheet
      ref={sheet}
      navigation={navigation}
      fullScreen
      hidePill
      showCloseButton
      title={t('register.registerAddressBottomSheet.residentialAddress')}
      titleLines={2}
      onClose={Keyboard.dismiss}
    >
      <LMKeyboardAwareScrollView keyboardShouldPersistTaps="handled">
        {isSearchEntry ? (
          <AddressSearchContainer
            v1Design={!isRedesigned}
            placeholder={t('register.nameContainer.addressPlaceholder')}
            onSelectedAddress={choose}
            getAddressDescription={describe}
            navigateToManualEntry={() => setIsSearchEntry(false)}
          />
        ) : (
          <AddressFormContainer
            address={address}
            onSelectedAddress={choose}
            getAddressDescription={describe}
            navigateToSearchEntry={() => setIsSearchEntry(true)}
          />
        )}
      </LMKeyboardAwareScrollView>
    </LMBottomSheet>
  );
};
