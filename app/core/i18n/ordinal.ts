import { I18n } from './I18n';

const isTeen = (number: number) => number % 100 >= 11 && number % 100 <= 13;

const SUFFIXES: Record<string, (number: number) => string> = {
  en: number => (isTeen(number) ? 'th' : (['th', 'st', 'nd', 'rd'][number % 10] ?? 'th')),
  // "Primer" and "tercer" lose their ending before a noun.
  es: number => (number !== 11 && [1, 3].includes(number % 10) ? '.er' : '.º'),
  fr: number => (number === 1 ? 'er' : 'e'),
  it: () => 'º',
};

/** As it stands before a masculine noun. The date library's ordinals are those of days: "2 mars". */
export const formatOrdinal = (number: number) => {
  const suffix = SUFFIXES[I18n.currentLocale().slice(0, 2)] ?? SUFFIXES.en;
  return `${number}${suffix(number)}`;
};
