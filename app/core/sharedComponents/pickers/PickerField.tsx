import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { isWeb } from '#/core/helpers/platform';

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
    {/* Browsers know no value of a button, only the names inside it. */}
    {isWeb && choice ? <View accessibilityLabel={choice} /> : null}
  </Pressable>
);
