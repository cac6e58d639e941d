/*
 * General Italian error messages, from vague fallbacks to specific causes. The tooManyRequests
 * text tells the user to wait one minute, so it has to match the real waiting time.
 */
import type { LocaleTable } from '../LocaleTable';

export const errors: LocaleTable = {
  default: 'Si è verificato un problema',
  default2: 'Non è stato possibile elaborare la tua richiesta',
  default3: 'Qualcosa è andato storto.',
  default4: 'Qualcosa è andato storto da parte nostra, riproviamo',
  whoops: 'Attenzione',
  tooManyRequests: 'Hai effettuato troppe richieste, riprova tra un minuto',
  noConnection: 'La connessione a Internet si è interrotta.',
  amexNotEligible: 'American Express non è accettata con {{appName}}',
};
