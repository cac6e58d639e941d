import { t } from '#/core/i18n/I18n';
import { useAppSelector } from '#/core/state/hooks';
import { getErrorMessage } from '#/features/account/consumer/selectors';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { getAddressShortDescription } from '../addressText';
import { AddressSearchNew } from '../search/AddressSearchNew';
import { useAddressSearch } from '../search/useAddressSearch';
import { UpdateAddressButton } from './UpdateAddressButton';

interface Props {
  /** The one that was searched for last. */
  address?: ConsumerAddress;
  previousAddress: ConsumerAddress | null;
  isPosting: boolean;
  navigateToManualEntry: () => void;
  onSelectedAddress: (address: ConsumerAddress) => void;
  onSubmitPressed: () => void;
}

export const AddressSearchContainerBase = ({
  address,
  previousAddress,
  isPosting,
  navigateToManualEntry,
  onSelectedAddress,
  onSubmitPressed,
}: Props) => {
  const search = useAddressSearch({ onSelectedAddress }, address);
  const refusal = useAppSelector(state => state.address.errorMessage ?? getErrorMessage(state));
  const chosenText = getAddressShortDescription(search.selectedAddress);
  const previousText = getAddressShortDescription(previousAddress);

  return (
    <>
      <AddressSearchNew
        {...search}
        autoFocus={false}
        placeholder={t('register.nameContainer.addressPlaceholder')}
        initialSearchText={chosenText || previousText}
        searchResults={search.searchResults.filter(({ types }) => types.includes('street_address'))}
        errorMessage={search.errorMessage ?? refusal}
        navigateToManualEntry={navigateToManualEntry}
      />
      <UpdateAddressButton
        isEnabled={chosenText !== '' && chosenText !== previousText && !search.errorMessage}
        isPosting={isPosting}
        onPress={onSubmitPressed}
      />
    </>
  );
};
