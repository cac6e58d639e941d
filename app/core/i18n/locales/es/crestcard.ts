import type { LocaleTable } from '../LocaleTable';

export const crestcard: LocaleTable = {
  optInSuccess: '¡Hecho! Te hemos añadido a la lista de espera.',
  duplicateEntry: 'Parece que ya estás en la lista de espera.',
};
