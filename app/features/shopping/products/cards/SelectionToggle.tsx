import { Pressable, StyleSheet } from 'react-native';

import { Glyph } from '#/core/icons/Glyph';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props {
  label: string;
  isSelected?: boolean;
  onPress?: () => void;
}

export const SelectionToggle = ({ label, isSelected = false, onPress }: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    accessibilityLabel={label}
    aria-checked={isSelected}
    hitSlop={HIT_SLOP}
    onPress={onPress}
    style={[s.absolute, s.top_2, s.right_2, s.aic, s.jcc, styles.circle, isSelected && styles.on]}
    testID="productSelectionToggle"
  >
    <Glyph
      line="M4.5 12.5l5 5L19.5 7"
      lineWidth={3}
      size={14}
      color={isSelected ? palette.white : palette.darkGray}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  circle: { width: 24, height: 24, borderRadius: 12, borderWidth: 2, borderColor: palette.white },
  on: { backgroundColor: palette.secondary, borderColor: palette.secondary },
});
