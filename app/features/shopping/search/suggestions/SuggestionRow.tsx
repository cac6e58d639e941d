import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { MagnifyingGlassIcon } from '#/core/icons/MagnifyingGlassIcon';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  text: string;
  onPress: () => void;
  icon?: ReactNode;
  /** At the row's end. */
  label?: ReactNode;
  testID?: string;
}

export const SuggestionRow = ({ text, onPress, icon, label, testID = 'suggestionRow' }: Props) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row} testID={testID}>
    <View style={styles.icon}>{icon ?? <MagnifyingGlassIcon size={18} />}</View>
    <LMText numberOfLines={1} style={[s.f5, s.flx_i]}>
      {text}
    </LMText>
    {label}
  </TouchableOpacity>
);

export const SuggestionRowLoading = () => (
  <View style={styles.row}>
    <LMHorizontalLoader width="40%" height={20} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    marginRight: 0.75 * sizes.mr3,
  },
});
