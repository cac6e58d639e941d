import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { reachFromHeight } from '#/core/sharedComponents/buttons/hitSlop';
import { palette } from '#/core/styles/palette';

interface Props {
  label: string;
  hasDot?: boolean;
  onPress: () => void;
  testID: string;
  children: ReactNode;
}

const SIZE = 32;
const hitSlop = reachFromHeight(SIZE);

export const HeaderButton = ({ label, hasDot = false, onPress, testID, children }: Props) => (
  <TouchableOpacity
    accessibilityLabel={label}
    accessibilityRole="button"
    hitSlop={hitSlop}
    onPress={onPress}
    style={styles.button}
    testID={testID}
  >
    {children}
    {hasDot ? <View style={styles.dot} testID={`${testID}Dot`} /> : null}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: 8,
    marginLeft: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.gray90,
  },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: palette.accessory5,
  },
});
