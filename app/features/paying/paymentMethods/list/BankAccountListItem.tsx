import type { StyleProp, ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { MethodRow } from '#/core/sharedComponents/rows/MethodRow';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { BankAccountName } from '#/features/paying/bankAccounts/components/BankAccountName';
import { BankMark } from '#/features/paying/bankAccounts/components/BankMark';
import { isUnlinked } from '#/features/paying/bankAccounts/records';
import type { BankAccountRecord } from '#/features/paying/bankAccounts/types';
import { navigateToPaymentDetails } from '#/features/paying/cards/paymentNavigation/actions';

interface Props {
  bankAccount: BankAccountRecord;
  style?: StyleProp<ViewStyle>;
  showPreferredLabel?: boolean;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  isValid: boolean;
}

const faded = { opacity: 0.8 };

export const BankAccountListItem = ({ bankAccount, isValid, ...look }: Props) => {
  const dispatch = useAppDispatch();
  const onBankAccountSelected = () => dispatch(navigateToPaymentDetails(bankAccount));
  return (
    <MethodRow
      logo={<BankMark style={!isValid && faded} />}
      name={
        <BankAccountName
          account={bankAccount}
          textStyle={isUnlinked(bankAccount) && s.accessory5}
        />
      }
      badge={
        look.showPreferredLabel
          ? t('bankAccount.bankAccountListItem.bankAccountInteraction.preferred').trim()
          : undefined
      }
      hasChevron
      roundTop={look.isFirstItem}
      roundBottom={look.isLastItem}
      onPress={isValid ? onBankAccountSelected : undefined}
      style={look.style}
      testID="bankAccountListItem"
    />
  );
};
