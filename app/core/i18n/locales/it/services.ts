import type { LocaleTable } from '../LocaleTable';

export const services: LocaleTable = {
  bottomSheet: {
    title: 'Sono arrivati i servizi!',
    description:
      'Fai di più con {{appName}}. Dal parrucchiere alle visite mediche, usa {{appName}} per i servizi che ami.',
    button: 'Ho capito',
  },
};
