import type { LocaleTable } from '../LocaleTable';

export const address: LocaleTable = {
  searching: 'Buscando...',
  noMatchesFound: 'No hay resultados.',
  searchInput: {
    placeholder: 'Dirección de entrega',
    clear: 'Borrar la dirección',
  },
  blueLink: {
    manual: 'Escribir la dirección a mano',
    search: 'Buscar la dirección',
  },
  searchContainer: {
    errors: {
      search: 'Ha habido un problema con la búsqueda, inténtalo de nuevo',
      fetch: 'Ha habido un problema al cargar esa dirección, inténtalo de nuevo',
    },
  },
  validator: {
    description: 'Lo sentimos, no aceptamos apartados de correos.',
  },
};
