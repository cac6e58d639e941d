import { t } from '#/core/i18n/I18n';
import { AddressSearch } from './AddressSearch';
import { AddressSearchNew } from './AddressSearchNew';
import { type AddressSearchListeners, useAddressSearch } from './useAddressSearch';

interface Props extends AddressSearchListeners {
  navigateToManualEntry?: () => void;
  /** Second design: told the text of the picked row. */
  getAddressDescription?: (text: string) => void;
  /** First design: whether the field takes the focus. */
  isScreenFocused?: () => boolean;
  placeholder?: string;
  v1Design?: boolean;
}

/** A scroll view around it must persist taps, or the first tap on a row only closes the keyboard. */
export const AddressSearchContainer = ({
  navigateToManualEntry,
  getAddressDescription,
  isScreenFocused,
  placeholder,
  v1Design = true,
  ...listeners
}: Props) => {
  const search = { ...useAddressSearch(listeners), navigateToManualEntry };
  return v1Design ? (
    <AddressSearch {...search} placeholder={placeholder} isScreenFocused={isScreenFocused} />
  ) : (
    <AddressSearchNew
      {...search}
      getAddressDescription={getAddressDescription}
      placeholder={placeholder ?? t('register.nameContainer.addressPlaceholder')}
    />
  );
};
