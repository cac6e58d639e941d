import { useEffect } from 'react';
import { Keyboard } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { AddressForm } from '#/features/account/address/form/AddressForm';
import { clearUpdateFinished, updateConsumerProfile } from '#/features/account/consumer/actions';
import { getErrorMessage } from '#/features/account/consumer/selectors';
import { UnderHeader } from './UnderHeader';
import { useHomeAddress } from './useHomeAddress';

export const ResubmitAddressContainer = () => {
  const dispatch = useAppDispatch();
  const errorMessage = useAppSelector(getErrorMessage);
  const [address, setAddress] = useHomeAddress();

  useEffect(() => {
    dispatch(clearUpdateFinished());
  }, [dispatch]);

  const submit = () => {
    Keyboard.dismiss();
    dispatch(updateConsumerProfile(address));
  };
  return (
    <UnderHeader>
      <LMLoadingContainer
        scroll
        keyboardShouldPersistTaps="always"
        header={t('idCheck.resubmitAddress.header')}
        style={[pageMargins, s.pt3]}
      >
        <AddressForm address={address} onAddressChange={setAddress} onSubmit={submit} />
        {errorMessage ? <LMErrorText style={[s.f6, s.mt3]}>{errorMessage}</LMErrorText> : null}
        <LMButton
          semiRounded
          I18nId="idCheck.resubmitAddress.button"
          onPress={submit}
          style={s.mv4}
        />
      </LMLoadingContainer>
    </UnderHeader>
  );
};
