import { t } from '#/core/i18n/I18n';
import { LMKeyboardAwareScrollView } from '#/core/sharedComponents/containers/LMKeyboardAwareScrollView';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { showBillingAddress } from '#/features/account/address/addressConfig';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { LMCardForm } from '#/features/paying/cards/cardForm/LMCardForm';
import { AddressItem } from '#/features/paying/cards/components/AddressItem';
import * as cards from '#/features/paying/cards/selectors';
import type { CardParams } from '#/features/paying/cards/types';

interface Props {
  initialCard?: CardParams;
  onSubmit: (card: CardParams) => void;
}

export const NewPaymentMethod = ({ initialCard, onSubmit }: Props) => {
  const needsAddress = showBillingAddress(useAppSelector(getCountryCode));
  const address = useAppSelector(cards.getBillingAddress);
  const isPosting = useAppSelector(cards.getIsPosting);
  const isScanning = useAppSelector(cards.getIsCompleteAddScanning);
  const isChallenged = useAppSelector(cards.get3DSChallengeState) !== null;
  const errorMessage = useAppSelector(cards.getErrorMessage);
  const failureMessage = useAppSelector(cards.getFailureMessage);

  return (
    <LMKeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      style={s.flx_i}
      contentContainerStyle={s.pt3}
    >
      <LMCardForm
        initialCard={initialCard}
        onSubmit={values => onSubmit({ ...values, address })}
        buttonTitle={t('POS.card.inStore.bottomSheetCvv.button')}
        isLoading={isPosting}
        disableAutofocus={isScanning || isChallenged}
        dismissKeyboard={false}
        highlightBorderWhenFocus
        scroll
      >
        {needsAddress ? <AddressItem style={s.mt3} /> : null}
        {[...new Set([errorMessage, failureMessage])].filter(Boolean).map(message => (
          <LMErrorText key={message} style={[s.f6, s.mt3]}>
            {message}
          </LMErrorText>
        ))}
      </LMCardForm>
    </LMKeyboardAwareScrollView>
  );
};
