import type { LocaleTable } from '../LocaleTable';

export const storefronts: LocaleTable = {
  bottomSheet: {
    header: 'Vetrina',
    title: 'Una selezione firmata {{merchantName}}',
    desc: 'Scopri il mondo di {{merchantName}}, con le ultime novità e le offerte in corso.',
    cta: 'Vai alla vetrina',
  },
  cta: 'Acquista ora',
  personalizedHeader: 'Consigliati per te',
  share: {
    title: 'La vetrina di {{merchantName}} su {{appName}}',
    message: 'Ciao! Dai un’occhiata a {{merchantName}} su {{appName}}.',
  },
  entryPoint: {
    title: 'Esplora le vetrine',
    subTitle: 'Collezioni, offerte e molto altro dai migliori brand.',
  },
};
