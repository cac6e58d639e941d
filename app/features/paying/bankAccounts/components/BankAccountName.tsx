/*
 * Shows an account as its bank and last digits, such as "Bayside Bank •••• 6789", with the full
 * name as the label for screen readers.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { getBankAccountName } from '../records';
import type { BankAccountRecord } from '../types';

interface Props {
  account: BankAccountRecord;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * React Native doesn't shrink items by default, so both the row and the bank's name need this to
 * be cut short.
 */
const shrinking = { flexShrink: 1 };
const whole = { flexShrink: 0 };

/** On one line: the bank's name gives way, never the digits. */
export const BankAccountName = ({ account, textStyle }: Props) => (
  <View accessibilityLabel={getBankAccountName(account)} style={[s.flx_row, shrinking]}>
    <LMText numberOfLines={1} style={[s.f5, shrinking, textStyle]}>
      {account.issuingBank}
    </LMText>
    <LMText style={[s.f5, s.ml1, whole, textStyle]}>{`•••• ${account.numberMask}`}</LMText>
  </View>
);
