import { dayjs } from '#/core/i18n/dayjs';
import type { PaymentScheduleRecord } from '../../types';

type Dated = Pick<PaymentScheduleRecord, 'dueDate'>;

// By the phone's calendar. A deferred instalment is neither.

export const isDueToday = ({ dueDate }: Dated) =>
  !!dueDate && dayjs(dueDate).isSame(dayjs(), 'day');

export const isDueInFuture = ({ dueDate }: Dated) =>
  !!dueDate && dayjs(dueDate).isAfter(dayjs(), 'day');
