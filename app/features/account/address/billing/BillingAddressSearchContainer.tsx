import { useState } from 'react';

import { clearError } from '#/core/errors/actions';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { updateBillingAddress } from '#/features/paying/cards/actions';
import { AddressSearchContainer } from '../search/AddressSearchContainer';

export const BillingAddressSearchContainer = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const [picked, setPicked] = useState<ConsumerAddress>();

  const confirm = (address: ConsumerAddress) => {
    dispatch(updateBillingAddress(address));
    // The card slice checks the fields of a billing address, which a looked-up one names otherwise.
    dispatch(clearError());
    goBack();
  };
  return (
    <LMLoadingContainer
      keyboardShouldPersistTaps="handled"
      scroll
      header={t('cards.billingAddressContainer.header')}
      style={pageMargins}
    >
      <AddressSearchContainer
        placeholder={t('cards.cardForm.txtBillingAddress')}
        onSelectedAddress={setPicked}
        onAddressCleared={() => setPicked(undefined)}
        navigateToManualEntry={() => NavigationService.navigate('addCardAddressManual')}
      />
      {picked ? (
        <LMButton
          semiRounded
          I18nId="cards.billingAddressContainer.buttonUpdate"
          onPress={() => confirm(picked)}
          style={s.mt4}
          testID="confirmAddress"
        />
      ) : null}
    </LMLoadingContainer>
  );
};
