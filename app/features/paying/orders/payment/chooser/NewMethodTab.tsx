import { View, type ViewStyle } from 'react-native';

import { getAchExperimentCopy } from '#/core/featureFlags/selectors';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { showBillingAddress } from '#/features/account/address/addressConfig';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { WalletSetUpButton } from '#/features/paying/applePay/components/WalletSetUpButton';
import { LMCardForm } from '#/features/paying/cards/cardForm/LMCardForm';
import { AddressItem } from '#/features/paying/cards/components/AddressItem';
import { getError, getIsCompleteAddScanning, getNewCard } from '#/features/paying/cards/selectors';
import type { Chooser } from './useChooser';

interface Props {
  chooser: Chooser;
  showFailureModal: boolean;
  isLinkingBank: boolean;
  onLinkBankAccount: () => void;
}

const line: ViewStyle = { height: 0.5 };

const OrDivider = () => (
  <View style={[s.flx_row, s.aic, s.mv3]}>
    <View style={[s.flx_i, s.bg_gray80, line]} />
    <LMText I18nId="payments.container.or" style={[s.f6, s.gray40, s.mh3]} />
    <View style={[s.flx_i, s.bg_gray80, line]} />
  </View>
);

export const NewMethodTab = ({
  chooser,
  showFailureModal,
  isLinkingBank,
  onLinkBankAccount,
}: Props) => {
  const newCard = useAppSelector(getNewCard);
  const needsAddress = showBillingAddress(useAppSelector(getCountryCode));
  const isScanning = useAppSelector(getIsCompleteAddScanning);
  const saysChecking = useAppSelector(getAchExperimentCopy);
  const cardError = useAppSelector(getError);

  return (
    <View>
      <LMCardForm
        buttonV2
        buttonTitle={chooser.texts.addCard}
        initialCard={newCard}
        disableAutofocus={showFailureModal || isLinkingBank || isScanning}
        // The form keeps the address that it started with; another may have been picked since.
        onSubmit={values => chooser.handleContinuePressed({ ...values, address: newCard.address })}
      >
        {/* A card that the flow finds fault with, such as one of a scheme that the order doesn't take. */}
        {cardError && newCard.cardNumber && !showFailureModal ? (
          <LMErrorText style={[s.f6, s.mb3]}>{cardError.message}</LMErrorText>
        ) : null}
        {needsAddress ? <AddressItem /> : null}
      </LMCardForm>
      {chooser.isBankEligible ? (
        <>
          <OrDivider />
          <LMButton
            semiRounded
            type="secondary"
            I18nId={
              saysChecking
                ? 'payments.container.addBankAccount'
                : 'payments.container.addBankAccount-alt'
            }
            onPress={onLinkBankAccount}
            testID="addBankAccountButton"
          />
        </>
      ) : null}
      {chooser.wallet.needsSetUp ? <WalletSetUpButton /> : null}
    </View>
  );
};
