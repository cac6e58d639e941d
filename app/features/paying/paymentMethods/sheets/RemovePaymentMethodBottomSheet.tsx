import { t } from '#/core/i18n/I18n';
import { useAppDispatch } from '#/core/state/hooks';
import { deleteBankAccountRequest } from '#/features/paying/bankAccounts/actions';
import { getBankAccountName } from '#/features/paying/bankAccounts/records';
import { deleteCard } from '#/features/paying/cards/actions';
import { deleteTindlePayRequest } from '#/features/paying/tindlePay/actions';
import { getCardInfo } from '../cardTexts';
import type { SavedMethod } from '../types';
import { MethodSheet, type SheetProps } from './MethodSheet';
import { useConfirmButton } from './useConfirmButton';

const getName = ({ card, bankAccount, tindleTag = '' }: SavedMethod) => {
  if (bankAccount) return getBankAccountName(bankAccount);
  return card ? getCardInfo(card) : tindleTag;
};

export const RemovePaymentMethodBottomSheet = ({
  navigation,
  ...method
}: SheetProps & SavedMethod) => {
  const dispatch = useAppDispatch();
  const { card, bankAccount, tindleTag } = method;

  const handleDelete = () => {
    if (card) {
      dispatch(deleteCard('profile', card.token, getCardInfo(card)));
      return;
    }
    if (bankAccount) dispatch(deleteBankAccountRequest(bankAccount));
    else if (tindleTag) dispatch(deleteTindlePayRequest());
    navigation.goBack();
  };
  const button = useConfirmButton(navigation, handleDelete);

  return (
    <MethodSheet
      navigation={navigation}
      title={t('payments.removePaymentSheet.title', { paymentMethod: `${getName(method)}?` })}
      textIds={['payments.removePaymentSheet.description']}
      button={{ ...button, I18nId: 'payments.removePaymentSheet.cta' }}
    />
  );
};
