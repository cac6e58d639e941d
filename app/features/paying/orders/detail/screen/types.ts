import type { ScreenProps } from '#/core/navigation/lazyScreen';
import type { OrderId, OrderRecord, PaymentScheduleRecord } from '../../types';
import type { GhostCardOrderDetails } from '../singleUseCard/types';

export interface OrderScreenProps extends Pick<ScreenProps, 'navigation'> {
  orderId: OrderId;
  /** A step to take once the order is there. It comes with a link or a message. */
  extraAction?: 'payNow' | 'changePaymentMethod';
  /** The caller knows already. Only the first generation reads it. */
  orderPaid?: boolean;
  backTitle?: string;
  /** Written by the screen, read by its header. */
  showOptions?: boolean;
  isLumoraCardEnabled?: boolean;
  isMyLumoraEnabled?: boolean;
}

export interface OrderContentProps {
  order: OrderRecord;
  orderId: OrderId;
  ghostCardOrderDetails?: GhostCardOrderDetails;
  paymentSchedules: PaymentScheduleRecord[];
  orderPaid: boolean;
}
