/*
 * Shows one bank account as a row in the list of payment methods and opens its details on a tap.
 * Validity and linking are judged apart: isValid governs the logo and the tap, while isUnlinked
 * governs only the style of the name.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { BankAccountName } from '../../bankAccounts/components/BankAccountName';
import { BankMark } from '../../bankAccounts/components/BankMark';
import { isUnlinked } from '../../bankAccounts/records';
import type { BankAccountRecord } from '../../bankAccounts/types';
import { navigateToPaymentDetails } from '../../cards/paymentNavigation/actions';
import { t } from '../../i18n/I18n';
import { MethodRow } from '../../sharedComponents/rows/MethodRow';
import { useAppDispatch } from '../../state/hooks';
import { s } from '../../styles/tachyons';

/**
 * All but bankAccount and isValid is gathered into look and affects only how the row is drawn.
 */
interface Props {
  bankAccount: BankAccountRecord;
  style?: StyleProp<ViewStyle>;
  showPreferredLabel?: boolean;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  isValid: boolean;
}

const faded = { opacity: 0.8 };

/**
 * With isValid false the row gets no onPress and its logo drops to 0.8 opacity, yet it keeps its
 * chevron.
 */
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
