import { dayjs } from './dayjs';

/** French parts a colon from the word before it. */
export const withColon = (label: string) =>
  `${label}${dayjs.locale().startsWith('fr') ? '\u00A0' : ''}:`;
