import { TouchableOpacity, View } from 'react-native';

import { LinkIcon } from '#/core/icons/LinkIcon';
import { WarningIcon } from '#/core/icons/WarningIcon';
import { RadioMark } from '#/core/sharedComponents/pickers/RadioMark';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { isAlreadyLinked } from '../../records';
import type { BankAccountChoice } from '../../types';

interface Props {
  account: BankAccountChoice;
  selected: boolean;
  isLast: boolean;
  onPress: () => void;
}

export const FoundAccountRow = ({ account, selected, isLast, onPress }: Props) => {
  const disabled = isAlreadyLinked(account);
  const Reason = account.linkedThisConsumer ? LinkIcon : WarningIcon;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={selected}
      disabled={disabled}
      onPress={onPress}
      style={[s.flx_row, s.aic, s.pa3, s.b__gray80, !isLast && s.bb]}
    >
      <RadioMark selected={selected} disabled={disabled} />
      <View style={[s.flx_i, s.mh3]}>
        <LMText style={[s.f5, disabled && s.gray70]}>{account.name}</LMText>
        <LMText
          I18nId="bankAccount.accountSelect.accountMask"
          style={[s.f6, disabled ? s.gray70 : s.gray50]}
        >
          {account.numberMask}
        </LMText>
      </View>
      {disabled ? <Reason size={18} color={palette.gray50} /> : null}
    </TouchableOpacity>
  );
};
