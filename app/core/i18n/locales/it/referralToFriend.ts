import type { LocaleTable } from '../LocaleTable';

export const referralToFriend: LocaleTable = {
  message:
    'Ciao! Compra ora e paga dopo, in 3\u00a0rate senza interessi. Prova {{appName}} con il mio codice {{advocateCode}} e avrai {{friendPromo}} di sconto sul primo acquisto. Acquisto minimo di {{friendCondition}}. Si applicano condizioni.',
  friendTitle: 'Ricevi {{friendPromo}} di sconto sul primo acquisto con {{appName}}.',
  howReferralsWork: 'Come funziona',
  share: 'Condividi',
  tryAgain: 'Riprova',
  defaultError: 'Qualcosa è andato storto.',
};
