import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { s } from '#/core/styles/tachyons';

interface Props {
  /** Without it the row doesn't respond. */
  onPress?: () => void;
  children: ReactNode;
  /** A control of its own. It stands beside the row: inside, a screen reader couldn't reach it. */
  action?: ReactNode;
  testID?: string;
}

export const PressableRow = ({ onPress, children, action, testID }: Props) => {
  const style = action ? s.flx_i : s.ph3;
  const row = onPress ? (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [style, pressed && s.o_50]}
      testID={action ? undefined : testID}
    >
      {children}
    </Pressable>
  ) : (
    <View style={style} testID={action ? undefined : testID}>
      {children}
    </View>
  );
  if (!action) return row;
  return (
    <View style={[s.flx_row, s.aic, s.ph3]} testID={testID}>
      {row}
      {action}
    </View>
  );
};
