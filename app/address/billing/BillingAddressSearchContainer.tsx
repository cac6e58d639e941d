/*
 * Lets the consumer look up a billing address and confirm it. A pick in the search is held in
 * local state, and until there is one no confirm button is drawn. Pressing the button stores the
 * address, clears the error state and goes back, while the manual entry link leads to another
 * screen and leaves the stored address alone.
 */
import { useState } from 'react';

import { updateBillingAddress } from '../../cards/actions';
import type { ConsumerAddress } from '../../consumer/types';
import { clearError } from '../../errors/actions';
import { t } from '../../i18n/I18n';
import { NavigationService } from '../../navigation/NavigationService';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '../../sharedComponents/containers/pageMargins';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { useAppDispatch } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { AddressSearchContainer } from '../search/AddressSearchContainer';

export const BillingAddressSearchContainer = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  // Undefined until the first pick. Picking again replaces the held address, so confirm gets the
  // latest one.
  const [picked, setPicked] = useState<ConsumerAddress>();

  const confirm = (address: ConsumerAddress) => {
    // The update goes first: clearing before it would leave an error that the update itself raises
    // on show.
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
