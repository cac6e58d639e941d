/*
 * Draws a bank account inside a row: the bank mark, then the account's name on one line. A long
 * name is cut in the middle, which keeps the bank's start and the number's end readable, and an
 * invalid account gets the accessoryFire style.
 */
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { BankMark } from '#/features/paying/bankAccounts/components/BankMark';
import { getBankAccountName } from '#/features/paying/bankAccounts/records';
import type { OrderPaymentMethod } from '../../answers';

interface Props {
  paymentMethod: OrderPaymentMethod;
  isValid: boolean;
}

export const BankInfo = ({
  paymentMethod: { issuingBank = '', numberMask = '' },
  isValid,
}: Props) => (
  <>
    <BankMark />
    <LMText
      numberOfLines={1}
      ellipsizeMode="middle"
      style={[s.f5, s.flx_i, s.ml3, !isValid && s.accessoryFire]}
    >
      {getBankAccountName({ issuingBank, numberMask })}
    </LMText>
  </>
);
