import type { PaymentScheduleRecord } from '../../types';
import { isDueInFuture, isDueToday } from './dueDay';

type Instalments = readonly Pick<PaymentScheduleRecord, 'dueDate' | 'overdue' | 'isNextDue'>[];

/** What is due today, else what is overdue, else what comes next. */
export const defaultSelected = (instalments: Instalments) => {
  if (instalments.some(isDueToday)) return instalments.map(isDueToday);
  if (instalments.some(({ overdue }) => overdue)) return instalments.map(({ overdue }) => overdue);
  return instalments.map(({ isNextDue }, index) => isNextDue || index === 0);
};

/** Nothing may be paid ahead of an earlier instalment, but for what is due already. */
export const isCheckedInstallmentsValid = (instalments: Instalments, ticks: readonly boolean[]) => {
  const position = ticks.lastIndexOf(true);
  if (position < 0) return false;
  const last = instalments[position];
  if (!isDueToday(last) && !isDueInFuture(last)) return true;
  if (isDueToday(last) && instalments[position - 1]?.overdue) return true;
  return ticks.slice(0, position).every(Boolean);
};
