import type { LocaleTable } from '../LocaleTable';

export const defaultError: LocaleTable = {
  defaultErrorMessage: 'Algo ha salido mal. Inténtalo de nuevo.',
  defaultNotFoundPage: {
    cta: 'Comprar ahora',
    heading: 'Página no encontrada.',
    subHeading: 'Te ayudamos a volver al buen camino.',
  },
};
