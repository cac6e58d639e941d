import { frameDivider, ReceiptFrame } from '../receipt/ReceiptFrame';
import { ReceiptSections } from '../receipt/ReceiptSections';
import type { OrderProps } from '../receipt/Section';

export const OrderContainerReceipt = ({ order }: OrderProps) => (
  <ReceiptFrame>
    <ReceiptSections order={order} divider={frameDivider} />
  </ReceiptFrame>
);
