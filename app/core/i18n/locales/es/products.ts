/*
 * Supplies Spanish wording for product listings, a short introduction to them, and empty search
 * results.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The saleSuffix text starts with a non-breaking space, so appending it to 25 gives "25 % dto."
 * without a line break before the percent sign.
 */
export const products: LocaleTable = {
  saleSuffix: '\u00a0% dto.',
  disclosure: 'Anuncio',
  educationModal: {
    title: 'Productos nuevos cada día',
    content: 'Descubre productos nuevos en la pestaña “Productos”',
    buttonText: 'Entendido',
  },
  grid: {
    noResults: 'No hay resultados.',
    noMatches: 'No hay coincidencias',
    noMatchesExpandInstructions: 'Para ver más productos, cambia o borra los filtros.',
  },
};
