import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { isAndroid, isWeb } from '#/core/helpers/platform';

interface Props {
  onPress: () => void;
  /** For screen readers: they find texts inside by themselves, but not the text of a field. */
  name?: string;
  /** The current choice, said after the name. */
  choice?: string;
  /** What the owner draws. */
  children: ReactNode;
  testID?: string;
}

/** Takes every touch itself: a text field inside it, though it can't be edited, would keep the tap from opening the list. */
export const PickerField = ({ onPress, name, choice, children, testID }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={isWeb ? undefined : name}
    aria-valuetext={name && choice}
    pointerEvents="box-only"
    onPress={onPress}
    testID={testID}
  >
    {/* Android's screen reader would also stop at a field inside. */}
    {isAndroid && name ? (
      <View importantForAccessibility="no-hide-descendants">{children}</View>
    ) : (
      children
    )}
    {/* Browsers take the name from what is drawn. */}
    {isWeb && name && choice ? <View accessibilityLabel={choice} /> : null}
  </Pressable>
);
