import { ScrollView, TouchableOpacity } from 'react-native';

import { t } from '../../../i18n/I18n';
import { reachFromHeight } from '../../../sharedComponents/buttons/hitSlop';
import { LMChip } from '../../../sharedComponents/buttons/LMChip';
import { s } from '../../../styles/tachyons';
import { type Chip, CHIPS } from './chips';

interface Props {
  selected: Chip;
  onPress: (chip: Chip) => void;
}

const hitSlop = reachFromHeight(32);

export const ChipRow = ({ selected, onPress }: Props) => (
  <ScrollView
    horizontal
    accessibilityRole="tablist"
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={[s.pl3, s.pr2, s.pt3, s.pb2]}
  >
    {CHIPS.map(chip => (
      <TouchableOpacity
        key={chip.label}
        accessibilityRole="tab"
        aria-selected={chip === selected}
        activeOpacity={0.5}
        hitSlop={hitSlop}
        onPress={() => onPress(chip)}
        style={s.mr2}
      >
        <LMChip
          v2
          text={t(chip.label)}
          style={[{ paddingTop: 9, paddingBottom: 9 }, chip === selected && s.bg_primary]}
        />
      </TouchableOpacity>
    ))}
  </ScrollView>
);
