import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';

interface Props {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** A choice in the list of a picker. */
export const PickerRow = ({ label, isSelected, onPress, style, testID, children }: Props) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isSelected}
    accessibilityLabel={label}
    onPress={onPress}
    style={[s.flx_row, s.aic, s.b__strokeGray, style]}
    testID={testID}
  >
    {children}
  </Pressable>
);
