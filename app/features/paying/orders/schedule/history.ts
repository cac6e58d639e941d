import { listFromPositions } from '#/core/state/positionMap';
import type { PaymentScheduleRecord } from '../types';

/** An instalment's events, oldest first. The time alone is no key: one charge can collect the instalment and its late fee. */
export const historyOf = ({ events }: PaymentScheduleRecord) =>
  listFromPositions(events).map((event, position) => ({
    event,
    key: `${position}:${Number(event.created)}`,
  }));
