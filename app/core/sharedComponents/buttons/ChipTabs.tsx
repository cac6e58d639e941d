import { ScrollView, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { reachFromHeight } from './hitSlop';
import { LMChip } from './LMChip';

interface Props<Chip> {
  chips: readonly Chip[];
  selected: Chip;
  getText: (chip: Chip) => string;
  onPress: (chip: Chip) => void;
  style?: StyleProp<ViewStyle>;
}

const hitSlop = reachFromHeight(32);
const roomy: ViewStyle = { paddingTop: 9, paddingBottom: 9 };

/** A scrolling row of chips that choose what the list under them shows. */
export const ChipTabs = <Chip,>({ chips, selected, getText, onPress, style }: Props<Chip>) => (
  <ScrollView
    horizontal
    accessibilityRole="tablist"
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={[s.pl3, s.pr2, s.pt3, s.pb2]}
    style={style}
  >
    {chips.map((chip, place) => (
      <TouchableOpacity
        key={place}
        accessibilityRole="tab"
        aria-selected={chip === selected}
        activeOpacity={0.5}
        hitSlop={hitSlop}
        onPress={() => onPress(chip)}
        style={s.mr2}
      >
        <LMChip v2 text={getText(chip)} style={[roomy, chip === selected && s.bg_primary]} />
      </TouchableOpacity>
    ))}
  </ScrollView>
);
