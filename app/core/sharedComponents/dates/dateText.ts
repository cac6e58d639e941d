import { dayjs } from '#/core/i18n/dayjs';

export type DatePiece = 'day' | 'month' | 'year';

type DatePieces = Record<DatePiece, string>;

export const PIECE_LENGTHS: Readonly<Record<DatePiece, number>> = { day: 2, month: 2, year: 4 };

/** The text of a date is always day/month/year, whichever field comes first. Any piece may be incomplete. */
export const splitDate = (date: string | null | undefined, hideDay = false): DatePieces => {
  const [day = '', month = '', year = ''] = (date ?? '').split('/');
  return { day: hideDay ? '01' : day, month, year };
};

export const joinDate = ({ day, month, year }: DatePieces) => `${day}/${month}/${year}`;

export const isWholeDate = (date: string) => dayjs(date, 'DD/MM/YYYY', true).isValid();

/** A digit that can only stand alone gets its zero. */
const pad = (text: string, highestFirstDigit: number) =>
  text.length === 1 && Number(text) > highestFirstDigit ? `0${text}` : text;

/** Who types into another field has finished a day or a month of one digit. */
export const finishPieces = ({ day, month, year }: DatePieces): DatePieces => ({
  day: pad(day, 0),
  month: pad(month, 0),
  year,
});

/** What a field becomes after a keystroke, or null for one that leads to no date. */
export const acceptKeystroke = (piece: DatePiece, text: string): string | null => {
  if (/\D/.test(text)) return null;
  if (piece === 'year') return text;

  const first = Number(text[0]);
  const last = Number(text.at(-1));
  const isComplete = text.length >= 2;
  if (piece === 'day') return isComplete && first === 3 && last > 1 ? null : pad(text, 3);
  return isComplete && first > 0 && last > 2 ? null : pad(text, 1);
};
