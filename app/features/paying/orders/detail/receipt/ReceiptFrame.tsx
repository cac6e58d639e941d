import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { s, sizes } from '#/core/styles/tachyons';
import { outlined } from '../screen/styles';

const styles = StyleSheet.create({
  divider: { borderBottomWidth: 0.5, marginHorizontal: -sizes.ph3 },
  // Whichever section comes first, the frame cuts its divider off.
  sections: { marginTop: -1 },
});

export const frameDivider = <View style={[s.b__gray80, styles.divider]} />;

/** An outlined box around sections that each open with `frameDivider`. */
export const ReceiptFrame = ({ children }: { children: ReactNode }) => (
  <View style={[s.ph3, s.of_hidden, outlined]}>
    <View style={styles.sections}>{children}</View>
  </View>
);
