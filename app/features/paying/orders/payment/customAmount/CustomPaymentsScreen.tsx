import type { OrderRecord } from '../../types';
import { PartialPaymentV2 } from './PartialPaymentV2';

/** An open screen is reused for the next order, which starts at 0 again. */
export const CustomPaymentsScreen = ({ order }: { order: OrderRecord }) => (
  <PartialPaymentV2 key={order.id} order={order} />
);
