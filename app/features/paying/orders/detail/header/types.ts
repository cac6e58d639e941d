import type { OrderChannel } from '../../orderEnums';
import type { OrderRecord } from '../../types';

/** Amounts come as texts. */
export interface HeaderProps {
  merchantInfo?: OrderRecord['merchantInfo'];
  orderChannel: OrderChannel;
  isPreorder?: boolean;
  orderAmount?: string;
  orderSummaryOwed?: string;
  amountWithExchangeRate?: string;
  paymentsMadeCount: number;
  requiredPayments: number;
  orderPaid: boolean;
}

export interface ProgressProps {
  /** A part of an instalment counts as that part. */
  paymentsMade: number;
  requiredPayments: number;
  orderPaid: boolean;
  progressUnderlayColor: string;
}
