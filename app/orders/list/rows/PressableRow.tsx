import type { ReactNode } from 'react';
import { Pressable, type PressableStateCallbackType, View } from 'react-native';

import { s } from '../../../styles/tachyons';

interface Props {
  /** Without it the row doesn't respond. */
  onPress?: () => void;
  children: ReactNode;
  /** A control of its own. It stands beside the row: inside, a screen reader couldn't reach it. */
  action?: ReactNode;
  testID?: string;
}

const look = ({ pressed }: PressableStateCallbackType) => [s.flx_i, pressed && s.o_50];

export const PressableRow = ({ onPress, children, action, testID }: Props) => (
  <View style={[s.flx_row, s.aic, s.ph3]} testID={testID}>
    {onPress ? (
      <Pressable accessibilityRole="button" onPress={onPress} style={look}>
        {children}
      </Pressable>
    ) : (
      <View style={s.flx_i}>{children}</View>
    )}
    {action}
  </View>
);
