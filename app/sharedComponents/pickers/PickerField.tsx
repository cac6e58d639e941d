import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

interface Props {
  onPress: () => void;
  /** What the owner draws. */
  children: ReactNode;
  testID?: string;
}

/** Takes every touch itself: a text field inside it, though it can't be edited, would keep the tap from opening the list. */
export const PickerField = ({ onPress, children, testID }: Props) => (
  <Pressable accessibilityRole="button" pointerEvents="box-only" onPress={onPress} testID={testID}>
    {children}
  </Pressable>
);
