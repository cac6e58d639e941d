import { dateFormatter } from '#/core/i18n/dateFormatter';

/** The same in every locale but for the month's name. */
export const formatInvoiceDate = (date?: string | null) =>
  date ? dateFormatter.formatAs(date, 'MMM D, YYYY') : '';
