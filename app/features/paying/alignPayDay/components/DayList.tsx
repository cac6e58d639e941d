import { TouchableOpacity, View, type ViewStyle } from 'react-native';

import { sentenceCase } from '#/core/helpers/strings';
import { RadioMark } from '#/core/sharedComponents/pickers/RadioMark';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { days } from '../constants';
import type { PayDay } from '../types';
import { getWeekdayName } from '../weekdays';
import { outline } from './outline';

interface Props {
  selected?: PayDay | null;
  onPick: (day: PayDay) => void;
}

const separator: ViewStyle = { borderTopColor: palette.gray80, borderTopWidth: 0.5 };

export const DayList = ({ selected, onPick }: Props) => (
  <View accessibilityRole="radiogroup" style={outline}>
    {Object.values(days).map((day, index) => (
      <TouchableOpacity
        key={day}
        accessibilityRole="radio"
        activeOpacity={0.5}
        aria-checked={day === selected}
        onPress={() => onPick(day)}
        style={[s.flx_row, s.aic, s.pa3, index > 0 && separator]}
      >
        <RadioMark selected={day === selected} />
        <LMText style={[s.f5, s.ml3]}>{sentenceCase(getWeekdayName(day))}</LMText>
      </TouchableOpacity>
    ))}
  </View>
);
