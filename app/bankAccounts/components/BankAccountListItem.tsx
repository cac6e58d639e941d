/*
 * Shows a linked bank account as a selectable row with its bank's name and masked number. One set
 * of row properties feeds both layouts, the outlined MethodRow and the plain CompactMethodRow.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CompactMethodRow } from '../../sharedComponents/rows/CompactMethodRow';
import { MethodRow } from '../../sharedComponents/rows/MethodRow';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';
import type { BankAccountId, BankAccountRecord } from '../types';
import { BankMark } from './BankMark';
import { TryMeBadge } from './TryMeBadge';

interface Props {
  account: BankAccountRecord;
  onPress?: (id: BankAccountId) => void;
  /** Whether it can be chosen here. */
  isValid: boolean;
  /** Adds the "Try me!" badge. */
  prompt?: boolean;
  selected?: boolean;
  /** The plain row of a bordered list, in place of the outlined one. */
  smallIcon?: boolean;
  roundTop?: boolean;
  roundBottom?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * On a narrow row the bank's name gives way and is cut to one line, while the masked number keeps
 * its full width, since it tells two accounts at the same bank apart.
 */
const shrinking = { flexShrink: 1 };
const whole = { flexShrink: 0 };

/** A linked account among the methods of a chooser. */
export const BankAccountListItem = ({
  account,
  onPress,
  isValid,
  prompt = false,
  selected = false,
  smallIcon = false,
  ...outline
}: Props) => {
  // A valid account adds false to the list, which React Native ignores.
  const textStyle = [s.f5, !isValid && s.accessoryFire];
  const row = {
    logo: <BankMark />,
    name: (
      <View style={[s.flx_row, s.aic, shrinking]}>
        <LMText numberOfLines={1} style={[textStyle, shrinking]}>
          {account.issuingBank}
        </LMText>
        <LMText style={[textStyle, s.ml1, whole]}>{`•••• ${account.numberMask}`}</LMText>
      </View>
    ),
    selectable: true,
    selected,
    disabled: !isValid,
    onPress: () => onPress?.(account.id),
    testID: 'bankAccountListItem',
  };
  // The compact row gets neither the badge nor the outline properties, so prompt, roundTop,
  // roundBottom and style have no effect with smallIcon.
  if (smallIcon) return <CompactMethodRow {...row} preferredLabel="" />;
  return (
    <MethodRow
      {...row}
      {...outline}
      name={
        <>
          {row.name}
          {prompt && isValid ? <TryMeBadge /> : null}
        </>
      }
    />
  );
};
