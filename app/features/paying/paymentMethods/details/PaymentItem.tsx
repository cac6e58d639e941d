import type { ViewStyle } from 'react-native';

import { MethodRow } from '#/core/sharedComponents/rows/MethodRow';
import { ApplePayListItemNew } from '#/features/paying/applePay/components/ApplePayListItemNew';
import { BankMark } from '#/features/paying/bankAccounts/components/BankMark';
import { getBankAccountName } from '#/features/paying/bankAccounts/records';
import { TindlePayListItem } from '#/features/paying/tindlePay/components/TindlePayListItem';
import { PaymentListItem } from '../components/PaymentListItem';
import type { SavedMethod } from '../types';

const bare: ViewStyle = { borderWidth: 0, paddingHorizontal: 0, marginBottom: 0 };

/** The method at the head of its details. */
export const PaymentItem = ({ card, bankAccount, tindleTag }: SavedMethod) => {
  if (card) return <PaymentListItem card={card} style={bare} />;
  if (bankAccount)
    return <MethodRow logo={<BankMark />} name={getBankAccountName(bankAccount)} style={bare} />;
  if (tindleTag) return <TindlePayListItem paymentDetail tindleTag={tindleTag} style={bare} />;
  return <ApplePayListItemNew style={bare} />;
};
