/*
 * Flat set of Spanish labels for the help centre and its conversations.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The trailing space in noResults belongs to the value: with "pago" put after it, the text reads
 * "No hay resultados para pago".
 */
export const helpSupport: LocaleTable = {
  title: 'Centro de ayuda',
  faqs: 'Preguntas frecuentes',
  messages: 'Mensajes',
  cta: 'Centro de ayuda',
  searchPlaceHolder: 'Buscar en las preguntas',
  categories: 'Categorías',
  chooseOne: 'Elige una categoría',
  contact: 'Contactar',
  noResults: 'No hay resultados para ',
  emptyMessage: 'Aquí verás las conversaciones que inicies desde esta app.',
  startConversation: 'Iniciar una conversación',
  me: 'Yo',
  ticket: 'Ticket',
  new: 'Nuevo',
};
