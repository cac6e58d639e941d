import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

interface Props {
  onPress: () => void;
  /** The current choice, for screen readers: they hear the name of a field inside, but not its text. */
  choice?: string;
  /** What the owner draws. */
  children: ReactNode;
  testID?: string;
}

/** Takes every touch itself: a text field inside it, though it can't be edited, would keep the tap from opening the list. */
export const PickerField = ({ onPress, choice, children, testID }: Props) => (
  <Pressable
    accessibilityRole="button"
    aria-valuetext={choice}
    pointerEvents="box-only"
    onPress={onPress}
    testID={testID}
  >
    {children}
  </Pressable>
);
