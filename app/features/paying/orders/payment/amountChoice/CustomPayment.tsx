import { TouchableOpacity, type ViewStyle } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import { outline } from '../components/OptionBox';

const height: ViewStyle = { minHeight: 64 };

export const CustomPayment = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[s.flx_row, s.aic, s.ph3, s.mt3, s.b__gray80, outline, height]}
    testID="customPayment"
  >
    <LMText semibold style={[s.flx_i, s.f5, s.mr2]}>
      {label}
    </LMText>
    <ChevronIconThin size={sizes.h1} />
  </TouchableOpacity>
);
