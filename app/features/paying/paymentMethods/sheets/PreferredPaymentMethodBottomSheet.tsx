import { t } from '#/core/i18n/I18n';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { changePreferredPaymentMethodAsApplePay } from '#/features/paying/applePay/actions';
import { updatePreferredBankRequest } from '#/features/paying/bankAccounts/actions';
import { BankAccountDisclaimer } from '#/features/paying/bankAccounts/components/BankAccountDisclaimer';
import { updatePreferredCard } from '#/features/paying/cards/actions';
import { changePreferredPaymentMethodAsTindlePay } from '#/features/paying/tindlePay/actions';
import { getCardInfo } from '../cardTexts';
import type { SavedMethod } from '../types';
import { MethodSheet, type SheetProps } from './MethodSheet';
import { useConfirmButton } from './useConfirmButton';

export const PreferredPaymentMethodBottomSheet = ({
  navigation,
  card,
  bankAccount,
  tindleTag,
}: SheetProps & SavedMethod) => {
  const dispatch = useAppDispatch();

  const handleMakePreferred = () => {
    if (card) dispatch(updatePreferredCard('profile', card.token, getCardInfo(card)));
    else if (bankAccount) {
      dispatch(updatePreferredBankRequest(bankAccount.id));
      navigation.goBack();
    } else if (tindleTag) dispatch(changePreferredPaymentMethodAsTindlePay('profile', true));
    else dispatch(changePreferredPaymentMethodAsApplePay('profile'));
  };
  const button = useConfirmButton(navigation, handleMakePreferred);

  return (
    <MethodSheet
      navigation={navigation}
      title={t('payments.preferredSelect.title')}
      textIds={['payments.preferredSelect.description-1', 'payments.preferredSelect.description-2']}
      button={{ ...button, I18nId: 'payments.preferredSelect.cta' }}
    >
      {bankAccount ? (
        <BankAccountDisclaimer numberMask={bankAccount.numberMask} style={s.mb3} />
      ) : null}
    </MethodSheet>
  );
};
