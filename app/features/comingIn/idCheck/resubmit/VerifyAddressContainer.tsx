import { Keyboard } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMModalContainer } from '#/core/sharedComponents/containers/LMModalContainer';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMLegalFooter } from '#/core/sharedComponents/rows/LMLegalFooter';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { AddressForm } from '#/features/account/address/form/AddressForm';
import {
  VERIFY_CONSUMER_ADDRESS_REQUEST,
  verifyConsumerAddress,
} from '#/features/account/consumer/actions';
import { getErrorMessage } from '#/features/account/consumer/selectors';
import { CheckBody, Paragraph } from '../page/CheckPage';
import { useHomeAddress } from './useHomeAddress';

/** The workflow ends by itself once this screen is left. */
export const VerifyAddressContainer = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const hasFailed = Boolean(useAppSelector(getErrorMessage));
  const isVerifying = useIsLoading(VERIFY_CONSUMER_ADDRESS_REQUEST, true);
  const [address, setAddress] = useHomeAddress();

  const verify = () => {
    Keyboard.dismiss();
    dispatch(verifyConsumerAddress(address));
  };
  const giveUp = () => {
    Keyboard.dismiss();
    goBack();
  };
  const verifyLabel = isVerifying
    ? 'idCheck.verifyAddress.verifying'
    : 'idCheck.verifyAddress.verify';
  return (
    <LMModalContainer onClose={goBack}>
      <CheckBody headingId="idCheck.verifyAddress.header">
        <Paragraph I18nId="idCheck.verifyAddress.description" />
        <AddressForm address={address} onAddressChange={setAddress} onSubmit={verify} />
        {hasFailed && <LMErrorText I18nId="idCheck.verifyAddress.error" style={[s.f6, s.mt3]} />}
        <LMButton
          semiRounded
          I18nId={hasFailed ? 'idCheck.verifyAddress.continue' : verifyLabel}
          onPress={hasFailed ? giveUp : verify}
          disabled={isVerifying}
          style={s.mt4}
        />
        <LMLegalFooter style={[s.mt3, s.jcc]} />
      </CheckBody>
    </LMModalContainer>
  );
};
