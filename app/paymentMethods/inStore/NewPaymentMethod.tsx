import { showBillingAddress } from '../../address/addressConfig';
import { LMCardForm } from '../../cards/cardForm/LMCardForm';
import { AddressItem } from '../../cards/components/AddressItem';
import * as cards from '../../cards/selectors';
import type { CardParams } from '../../cards/types';
import { getCountryCode } from '../../consumer/selectors';
import { t } from '../../i18n/I18n';
import { LMKeyboardAwareScrollView } from '../../sharedComponents/containers/LMKeyboardAwareScrollView';
import { LMErrorText } from '../../sharedComponents/text/LMErrorText';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';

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
    <LMKeyboardAwareScrollView keyboardShouldPersistTaps="handled" style={[s.flx_i, s.pt3]}>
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
