/*
 * Spanish texts for the in-app browser: spending balance, page failure and control labels.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * payin4Text keeps its key although its wording speaks of three instalments.
 */
export const inAppBrowser: LocaleTable = {
  inStore: 'En tienda',
  availableToSpend: {
    text: 'Disponible para gastar',
    payin4Text: 'Pago en 3 plazos disponible para gastar',
  },
  pageError: 'No se ha podido cargar esta página.',
  labels: {
    back: 'Página anterior',
    forward: 'Página siguiente',
    menu: 'Menú del navegador',
    close: 'Cerrar el navegador',
    loading: 'Cargando la página',
    howItWorks: 'Cómo funciona',
  },
};
