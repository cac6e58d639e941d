import { LMCheckbox } from '#/core/sharedComponents/pickers/LMCheckbox';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  selected: boolean;
  onPress: () => void;
  label: string;
}

const box = { width: 1.3 * sizes.h1, height: 1.3 * sizes.h1 };

export const TouchableLabeledCheckbox = ({ selected, onPress, label }: Props) => (
  <LMCheckbox
    selected={selected}
    onPress={onPress}
    checkboxBorderWidth={1}
    checkboxBorderColor={palette.gray60}
    checkboxSelectedBorderColor={palette.black}
    checkboxSelectedColor={palette.black}
    style={box}
    containerStyle={[s.w_100, { minHeight: 44 }]}
  >
    <LMText style={[s.f5, s.mh1]}>{label}</LMText>
  </LMCheckbox>
);
