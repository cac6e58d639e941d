import { Pressable } from 'react-native';

import { CloseIconThicker } from '#/core/icons/CloseIconThicker';
import { s } from '#/core/styles/tachyons';

const CloseButtonJSX = (onPress: () => void) => (
  <Pressable accessibilityLabel="Close button" accessibilityRole="button" onPress={onPress}>
    <CloseIconThicker style={s.ma3} />
  </Pressable>
);

/** For a header's `headerRight`. */
export const closeButton = (onPress: () => void) => () => CloseButtonJSX(onPress);
