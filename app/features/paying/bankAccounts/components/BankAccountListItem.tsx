import type { StyleProp, ViewStyle } from 'react-native';

import { CompactMethodRow } from '#/core/sharedComponents/rows/CompactMethodRow';
import { MethodRow } from '#/core/sharedComponents/rows/MethodRow';
import { s } from '#/core/styles/tachyons';
import type { BankAccountId, BankAccountRecord } from '../types';
import { BankAccountName } from './BankAccountName';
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
  const row = {
    logo: <BankMark />,
    name: <BankAccountName account={account} textStyle={!isValid && s.accessoryFire} />,
    selectable: true,
    selected,
    disabled: !isValid,
    onPress: () => onPress?.(account.id),
    testID: 'bankAccountListItem',
  };
  if (smallIcon) return <CompactMethodRow {...row} />;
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
