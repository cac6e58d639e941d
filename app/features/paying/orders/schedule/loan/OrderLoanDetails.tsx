/*
 * Draws the outlined box around an order's loan figures and passes the order on; the tests find
 * the rows through its test ID.
 */
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { outlined } from '../../detail/screen/styles';
import type { OrderRecord } from '../../types';
import { RenderLoanDetails } from './RenderLoanDetails';

const spaceBelow = { marginBottom: 24 };

export const OrderLoanDetails = ({ order }: { order: OrderRecord }) => (
  <View style={[outlined, s.ph3, s.pv2, spaceBelow]} testID="loanDetails">
    <RenderLoanDetails order={order} />
  </View>
);
