import { View } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { LMTextInput } from '#/core/sharedComponents/inputs/LMTextInput';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { DISPLAY_ONLY } from '#/features/account/address/form/displayOnly';

interface ChoiceProps {
  label?: string;
  placeholder?: string;
}

/** The field of a picker, on a line. */
export const ChoiceLine = ({
  label,
  placeholder,
  isFixed,
}: ChoiceProps & { isFixed?: boolean }) => (
  <View style={[s.flx_row, s.aic, s.bb, s.b__darkGray, s.mt3, s.pv2]}>
    <LMText style={[s.flx_i, s.f4, label && !isFixed ? s.offBlack : s.gray60]}>
      {label || placeholder}
    </LMText>
    <ChevronIconThin
      direction="down"
      size={sizes.h1}
      color={isFixed ? palette.gray : palette.darkGray}
    />
  </View>
);

/** The same in a box. */
export const ChoiceBox = ({ label, placeholder }: ChoiceProps) => (
  <LMTextInput {...DISPLAY_ONLY} standardPlaceholder value={label ?? ''} placeholder={placeholder}>
    <View style={[s.absolute, s.jcc, s.top_3, s.right_3, s.bottom_0]}>
      <ChevronIconThin direction="down" size={sizes.h1} />
    </View>
  </LMTextInput>
);
