import type { LocaleTable } from '../LocaleTable';

export const sweepstakes: LocaleTable = {
  optInSuccess: '¡Enhorabuena! Ya participas en el sorteo.',
  duplicateEntry: 'Ya participabas en el sorteo.',
};
