import type { DisputeRecord } from '#/features/paying/orders/answers';
import type { OrderRecord } from '#/features/paying/orders/types';
import type { PickedPhoto } from '#/platform/system/photoPicker.types';

export interface ReportProblemForm {
  reason: string | null;
  reasonDetail: string | null;
  photos: PickedPhoto[] | null;
  /** The consumer's description. */
  subject: string | null;
  /** With a point before the cents. */
  amount: string | null;
  /** "D/M/YYYY", or empty. */
  expectedDate: string | null;
}

export type DisputeId = DisputeRecord['id'];

/** Each step of a report hands the order to the next. */
export interface ReportStepProps {
  order: OrderRecord;
}
