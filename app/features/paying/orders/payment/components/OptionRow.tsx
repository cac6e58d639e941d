import { type StyleProp, type TextStyle, TouchableOpacity, View } from 'react-native';

import { RadioMark } from '#/core/sharedComponents/pickers/RadioMark';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  label: string;
  detail: string;
  /** A third line. */
  note?: string;
  amount?: string;
  /** Under the amount. */
  amountNote?: string;
  /** The colour of all but the label, for what is overdue. */
  alertStyle?: StyleProp<TextStyle>;
  selected: boolean;
  onPress: () => void;
  testID: string;
}

/** One of the amounts that can be paid. */
export const OptionRow = ({
  label,
  detail,
  note,
  amount,
  amountNote,
  alertStyle,
  selected,
  onPress,
  testID,
}: Props) => {
  const small = [s.f7, s.mt1, s.gray40, alertStyle];
  return (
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
        <LMText style={small}>{detail}</LMText>
        {note ? <LMText style={small}>{note}</LMText> : null}
      </View>
      {amount ? (
        <View style={s.aife}>
          <LMText semibold style={[s.f5, s.black, alertStyle]}>
            {amount}
          </LMText>
          {amountNote ? <LMText style={small}>{amountNote}</LMText> : null}
        </View>
      ) : null}
    </TouchableOpacity>
  );
};
