import { useState } from 'react';
import { Keyboard } from 'react-native';

import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode, isStatePickerSupported } from '#/features/account/consumer/selectors';
import { updateBillingAddress } from '#/features/paying/cards/actions';
import { validateBillingAddress } from '#/features/paying/cards/cardValidators';
import {
  getBillingAddress,
  getErrorMessage,
  getIsFetching,
} from '#/features/paying/cards/selectors';
import type { BillingAddress } from '../types';
import { BillingAddressForm } from './BillingAddressForm';

interface Props {
  navigation: Pick<ScreenProps['navigation'], 'isFocused' | 'pop'>;
}

export const BillingAddressManualContainer = ({ navigation }: Props) => {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(getBillingAddress);
  const isFetching = useAppSelector(getIsFetching);
  const errorMessage = useAppSelector(getErrorMessage);
  const countryCode = useAppSelector(getCountryCode);
  const showStatePicker = useAppSelector(isStatePickerSupported);
  const [address, setAddress] = useState<BillingAddress | null | undefined>(stored);
  // Until then the slice's error is that of the card form.
  const [isSubmitted, setIsSubmitted] = useState(false);

  const update = () => {
    Keyboard.dismiss();
    if (!address || !navigation.isFocused()) return;
    setIsSubmitted(true);
    const typed = { country: countryCode, ...address };
    dispatch(updateBillingAddress(typed));
    // Past the search, to the card form.
    if (validateBillingAddress(typed).isValid) navigation.pop(2);
  };
  return (
    <LMLoadingContainer
      keyboardShouldPersistTaps="handled"
      scroll
      header={t('cards.billingAddressContainer.header')}
      isLoading={isFetching}
      style={pageMargins}
    >
      <BillingAddressForm
        address={address}
        countryCode={countryCode}
        showStatePicker={showStatePicker}
        onAddressChange={setAddress}
        onSubmit={update}
      />
      {isSubmitted && errorMessage ? <LMErrorText style={s.mt3}>{errorMessage}</LMErrorText> : null}
      <LMButton
        semiRounded
        I18nId="cards.billingAddressContainer.buttonUpdate"
        onPress={update}
        style={s.mv4}
        testID="updateBtn"
      />
    </LMLoadingContainer>
  );
};
