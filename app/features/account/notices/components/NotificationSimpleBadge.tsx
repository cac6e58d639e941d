import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';

interface Props {
  /** Places the badge. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const NotificationSimpleBadge = ({ style, children }: Props) => (
  <View style={[styles.badge, style]}>{children}</View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: palette.white,
    backgroundColor: palette.accessory5,
  },
});
