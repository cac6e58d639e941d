import type { LocaleTable } from '../LocaleTable';

export const referralToFriendV2: LocaleTable = {
  codeCopied: 'Codice copiato!',
  advocateOff: 'Invita un amico e ricevi {{advocatePromo}} di sconto',
  friendPromoOff: 'Condividi il tuo codice da {{friendPromo}} di sconto',
  header: 'Ricevi fino a {{advocatePromoTotal}} di sconto invitando i tuoi amici su {{appName}}.',
  termsAndConditions: 'Termini e condizioni',
  webViewTitle: 'Condizioni degli inviti',
  restrictText: 'Al massimo {{limit}}\u00a0inviti per cliente. Solo nell’app.',
  restrictTextUSStates: 'Questo programma non è disponibile in RI, VT, ND e WA.',
  steps: {
    1: {
      title: 'Invita i tuoi amici su {{appName}}',
      detail: 'Condividi il tuo codice personale con gli amici e invitali a registrarsi.',
    },
    2: {
      title: 'Il tuo amico riceve {{friendPromo}}',
      detail:
        'Quando fa il primo acquisto di almeno {{friendCondition}} con {{appName}} e il tuo codice, il tuo amico riceve {{friendPromo}} di sconto e tu {{advocatePromo}} di sconto sul tuo prossimo acquisto con {{appName}}.',
    },
    3: {
      title: 'Ricevi fino a {{advocatePromoTotal}}',
      detail:
        'Puoi invitare fino a {{limit}}\u00a0amici, cioè fino a {{advocatePromoTotal}} di sconto sul tuo account. La promozione scade dopo {{promoIndate}}\u00a0giorni se non viene usata.',
    },
  },
};
