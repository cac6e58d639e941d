import { type StyleProp, View, type ViewStyle } from 'react-native';

import { BankMark } from '../../bankAccounts/components/BankMark';
import { getBankAccountName, isUnlinked } from '../../bankAccounts/records';
import type { BankAccountRecord } from '../../bankAccounts/types';
import { navigateToPaymentDetails } from '../../cards/paymentNavigation/actions';
import { t } from '../../i18n/I18n';
import { MethodRow } from '../../sharedComponents/rows/MethodRow';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppDispatch } from '../../state/hooks';
import { s } from '../../styles/tachyons';

interface Props {
  bankAccount: BankAccountRecord;
  style?: StyleProp<ViewStyle>;
  showPreferredLabel?: boolean;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  isValid: boolean;
}

const shrinking = { flexShrink: 1 };
const whole = { flexShrink: 0 };
const faded = { opacity: 0.8 };

export const BankAccountListItem = ({ bankAccount, isValid, ...look }: Props) => {
  const dispatch = useAppDispatch();
  const onBankAccountSelected = () => dispatch(navigateToPaymentDetails(bankAccount));
  const textStyle = [s.f5, isUnlinked(bankAccount) && s.accessory5];
  return (
    <MethodRow
      logo={<BankMark style={!isValid && faded} />}
      name={
        // The bank's name gives way, never the digits.
        <View accessibilityLabel={getBankAccountName(bankAccount)} style={[s.flx_row, shrinking]}>
          <LMText numberOfLines={1} style={[textStyle, shrinking]}>
            {bankAccount.issuingBank}
          </LMText>
          <LMText style={[textStyle, whole]}>{` •••• ${bankAccount.numberMask}`}</LMText>
        </View>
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
