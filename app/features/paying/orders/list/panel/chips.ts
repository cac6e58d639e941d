import { OrderState } from '../../orderEnums';
import { HardshipOrders } from './HardshipOrders';
import { OrdersListContainerV2 } from './OrdersListContainerV2';
import { PaidOrdersListContainer } from './PaidOrdersListContainer';
import { PaymentsDueContainerV2 } from './PaymentsDueContainerV2';
import { NO_ROWS, type PanelContent } from './types';

export interface Chip {
  label: string;
  content: PanelContent;
  /** Shown in its place under a payment arrangement. */
  hardshipContent?: PanelContent;
  /** The list that it loads, page by page. */
  filter?: OrderState;
}

export const CHIPS: Chip[] = [
  {
    label: 'orders.ordersManagement.chip1',
    content: PaymentsDueContainerV2,
    hardshipContent: { getRows: () => NO_ROWS, Footer: HardshipOrders },
  },
  {
    label: 'orders.ordersManagement.chip2',
    content: OrdersListContainerV2,
    filter: OrderState.ACTIVE,
  },
  {
    label: 'orders.ordersManagement.chip3',
    content: PaidOrdersListContainer,
    filter: OrderState.COMPLETED,
  },
];
