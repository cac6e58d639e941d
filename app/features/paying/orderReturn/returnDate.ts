import type { ConfigType } from 'dayjs';

import { dayjs } from '#/core/i18n/dayjs';

/** Undefined for a date that is half typed or doesn't exist. */
const readDate = (text: string | null) => {
  const padded = text?.replaceAll(/\b\d\b/g, '0$&');
  const date = dayjs(padded, 'DD/MM/YYYY', true);
  return padded && date.isValid() ? date : undefined;
};

/** Goods are sent back between the day of the order and today. */
export const isOutOfRange = (text: string | null, orderDate: ConfigType) => {
  const date = readDate(text);
  return !!date && (date.isAfter(dayjs(), 'day') || date.isBefore(orderDate ?? null, 'day'));
};

export const toReturnDate = (text: string | null) => readDate(text)?.format('YYYY-MM-DD') ?? '';
