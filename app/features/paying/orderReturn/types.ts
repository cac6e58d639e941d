import type { OrderRecord } from '#/features/paying/orders/types';
import type { ReturnReason } from './constants';

export interface OrderReturnState {
  updatedScheduleDueDate: string | null;
  returnNotifyNoUpdatePushDateReason: string | null;
  error: boolean;
  /** The HTTP status. */
  errorCode?: number | null;
  errorMessage?: string | null;
  finalised: boolean;
}

export interface ReturnNotice {
  orderReturnedId: string;
  /** The goods have been sent back. */
  orderReturned: boolean;
  /** "YYYY-MM-DD", or empty. */
  returnDate: string;
  returnReason: ReturnReason;
}

/** The next payment's new date, or why it has none. */
export interface ReturnAnswer {
  updatedScheduleDueDate?: string | null;
  returnNotifyNoUpdatePushDateReason?: string | null;
}

/** Each step of a return hands the order to the next. */
export interface ReturnStepProps {
  order: OrderRecord;
}
