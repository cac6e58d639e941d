/*
 * Spanish wording for finding shops on a map and setting up in-store payment, including the
 * empty-area and fallback messages.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The cluster text is plural only: number 12 gives "12 tiendas". The token names inside double
 * braces must stay as written, since they identify the value to insert.
 */
export const locations: LocaleTable = {
  storeLocationsList: {
    noStoresMatch: {
      title: 'Todavía no hemos llegado aquí',
      text: 'No hay tiendas en esta zona del mapa. Aleja el mapa para ampliar la búsqueda.',
    },
  },
  storeLocationCardRow: {
    payInStore: 'Pagar',
  },
  storeLocationsModal: {
    nearbyCopy: 'Tiendas cerca de ti',
  },
  nearbySearch: {
    loading: 'Cargando',
    searchThisArea: 'Buscar en esta zona',
  },
  reducer: {
    defaultError: 'Lo sentimos, no hemos podido procesar tu solicitud',
  },
  inStore: {
    setupCard: {
      title: 'Configura la tarjeta {{appName}}',
      subtitle: 'Añádela a la wallet del móvil y paga en tienda acercándolo al lector.',
      button: 'Configurar ahora',
    },
  },
  saga: {
    fallbackMessage: 'De momento te enseñaremos tiendas cerca de tu casa',
  },
  map: {
    label: 'Mapa de tiendas',
    close: 'Cerrar el mapa',
    cluster: '{{number}} tiendas',
  },
};
