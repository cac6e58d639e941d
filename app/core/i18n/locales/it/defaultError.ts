/*
 * Italian fallback wording for a general failure and for a page that was not found, including its
 * heading and button.
 */
import type { LocaleTable } from '../LocaleTable';

export const defaultError: LocaleTable = {
  defaultErrorMessage: 'Qualcosa è andato storto. Riprova.',
  defaultNotFoundPage: {
    cta: 'Acquista ora',
    heading: 'Pagina non trovata.',
    subHeading: 'Ti riportiamo sulla strada giusta.',
  },
};
