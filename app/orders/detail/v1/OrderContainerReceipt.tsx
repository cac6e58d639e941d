import { StyleSheet, View } from 'react-native';

import { s, sizes } from '../../../styles/tachyons';
import { ReceiptSections } from '../receipt/ReceiptSections';
import type { OrderProps } from '../receipt/Section';
import { outlined } from '../screen/styles';

const styles = StyleSheet.create({
  divider: { borderBottomWidth: 0.5, marginHorizontal: -sizes.ph3 },
  // Whichever section comes first, the frame cuts its divider off.
  sections: { marginTop: -1 },
});

export const OrderContainerReceipt = ({ order }: OrderProps) => (
  <View style={[s.ph3, s.of_hidden, outlined]}>
    <View style={styles.sections}>
      <ReceiptSections order={order} divider={<View style={[s.b__gray80, styles.divider]} />} />
    </View>
  </View>
);
