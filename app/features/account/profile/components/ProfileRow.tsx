import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

export interface ProfileRowItem {
  /** Translated; names the row in its list as well. */
  label: string;
  icon: ReactNode;
  action: () => void;
}

interface Props {
  item: ProfileRowItem;
}

export const ProfileRow = ({ item: { label, icon, action } }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={action}
    style={[s.flx_row, s.aic, s.mh3, s.pv3]}
    testID={label}
  >
    <View style={styles.icon}>{icon}</View>
    <LMText style={[s.f5, s.b, s.flx_i, s.mh3]}>{label}</LMText>
    <ChevronIconThin color={palette.black} size={16} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ icon: { width: 24, alignItems: 'center' } });
