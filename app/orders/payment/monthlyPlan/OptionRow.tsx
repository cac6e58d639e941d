import { TouchableOpacity, View } from 'react-native';

import { RadioMark } from '../../../sharedComponents/pickers/RadioMark';
import { LMText } from '../../../sharedComponents/text/LMText';
import { s } from '../../../styles/tachyons';

interface Props {
  label: string;
  detail: string;
  amount: string;
  isOverdue?: boolean;
  selected: boolean;
  onPress: () => void;
  testID: string;
}

export const OptionRow = ({
  label,
  detail,
  amount,
  isOverdue,
  selected,
  onPress,
  testID,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    activeOpacity={0.5}
    onPress={onPress}
    style={[s.flx_row, s.aic, s.pa3]}
    testID={testID}
  >
    <RadioMark selected={selected} />
    <View style={[s.flx_i, s.pl3, s.pr2]}>
      <LMText semibold style={s.f5}>
        {label}
      </LMText>
      <LMText style={[s.f7, s.mt1, isOverdue ? s.accessoryFire : s.gray40]}>{detail}</LMText>
    </View>
    <View style={s.aife}>
      <LMText semibold style={[s.f5, isOverdue ? s.accessoryFire : s.black]}>
        {amount}
      </LMText>
      {isOverdue ? (
        <LMText I18nId="orders.paymentSchedule.overdue" style={[s.f7, s.mt1, s.accessoryFire]} />
      ) : null}
    </View>
  </TouchableOpacity>
);
