import type { LocaleTable } from '../LocaleTable';

export const storefronts: LocaleTable = {
  cta: 'Comprar ahora',
  personalizedHeader: 'Productos para ti',
  share: {
    title: 'Escaparate de {{merchantName}} en {{appName}}',
    message: '¡Hola! Échale un vistazo a {{merchantName}} en {{appName}}.',
  },
  bottomSheet: {
    header: 'Escaparate',
    title: 'Una selección de {{merchantName}}',
    desc: 'Descubre más de {{merchantName}}: sus últimos productos y sus ofertas del momento.',
    cta: 'Ver el escaparate',
  },
  entryPoint: {
    title: 'Descubre los escaparates',
    subTitle: 'Colecciones, ofertas y mucho más de las mejores marcas.',
  },
};
